import { type ComponentType, useEffect, useState } from "react";
import { ActivityIndicator, Image, View } from "react-native";
import { iconConstants } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { moderateScale } from "@/ui-mobile/sizes";
import {
  isMediaAudio,
  isMediaAudioVideo,
  isMediaLive,
  isMediaPdf,
  isMediaSth,
  type SlideProps,
  useSlideState,
} from "../core";
import { getThumbnail } from "./thumbnailAddress";

/** Lessons that a school shares keep their pictures with their first owner. */
const ownerOf = ({ params }: SlideProps) => ({
  schoolId: params.resourceSchoolId || params.masterSchoolId || params.schoolId,
  courseId: params.resourceCourseId || params.courseId,
  lessonId: params.resourceLessonId || params.lessonId,
});

function useThumbnail(props: SlideProps): string | undefined {
  const { uri, type, contentPath } = props.data;
  const { schoolId, courseId, lessonId } = ownerOf(props);
  const { questionId } = props.params;
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    const request = new AbortController();
    const source = { uri, type, contentPath, schoolId, courseId, lessonId, questionId };
    void getThumbnail(source, request).then((found) => {
      if (!request.signal.aborted) setAddress(found);
    });
    return () => request.abort();
  }, [uri, type, contentPath, schoolId, courseId, lessonId, questionId]);
  return address;
}

function signOf({ data: { type } }: SlideProps): string | undefined {
  if (isMediaPdf(type)) return iconConstants.fileText;
  if (isMediaAudio(type)) return "Headphones";
  if (isMediaAudioVideo(type)) return iconConstants.video;
  return isMediaSth(type) || isMediaLive(type) ? "Book-open" : undefined;
}

const full = { position: "absolute", top: 0, left: 0, right: 0, bottom: 0 } as const;
const centred = { alignItems: "center", justifyContent: "center" } as const;

function Still({ address, ...props }: SlideProps & { address?: string }) {
  const [shown, setShown] = useState<{ address?: string; how: "loaded" | "failed" }>();
  const how = shown?.address === address ? shown?.how : undefined;
  const isPicture = address && address !== "audio" && how !== "failed";
  const sign = signOf(props);
  return (
    <View style={[full, centred]}>
      {isPicture ? (
        <Image
          source={{ uri: address }}
          resizeMode="contain"
          style={{ width: "100%", height: "100%" }}
          onLoad={() => setShown({ address, how: "loaded" })}
          onError={() => setShown({ address, how: "failed" })}
        />
      ) : (
        sign && <Icon name={sign} style={{ height: moderateScale(96), tintColor: "rgba(255,255,255,0.2)" }} />
      )}
      {isPicture && !how && <ActivityIndicator color={props.theme.loader.color} style={full} />}
    </View>
  );
}

/** Shows a still picture of a slide while it does not play; without a player it never shows anything else. */
export function connectThumbnail<Props extends SlideProps>(Player?: ComponentType<Props>) {
  function PicturedSlide(props: Props) {
    const { type, mySlideId } = props.data;
    const state = useSlideState(mySlideId, (slide) => slide.state);
    const address = useThumbnail(props);
    const still = <Still {...props} address={address} />;
    const isDone = state === "completed" && (isMediaPdf(type) || isMediaSth(type));
    if (!Player || (!isMediaLive(type) && (state === "idle" || isDone)))
      return <View style={{ flex: 1 }}>{still}</View>;
    const thumbnailUrl = address === "audio" ? undefined : address;
    return (
      <View style={{ flex: 1 }}>
        {isMediaLive(type) && still}
        <Player {...props} data={{ ...props.data, thumbnailUrl }} />
      </View>
    );
  }
  return PicturedSlide;
}
