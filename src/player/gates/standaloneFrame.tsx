import { type ComponentType, type ReactNode, useMemo, useRef } from "react";
import { Pressable, View } from "react-native";
import { I18n } from "@/i18n";
import { navigateBack, useBackKey } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";
import { feedbackOf } from "@/ui-mobile/press";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import {
  isMediaPdf,
  playerStateChanged,
  type SlideProps,
  stayFullScreen,
  usePlayerStore,
  useSlideState,
} from "../core";

/** Props that the frame adds for its player. */
export interface FramedSlideProps extends SlideProps {
  /** Returns false once the learner has closed the screen. Errors that occur after that can be ignored. */
  isOverlayPlayerActive: () => boolean;
  /** Called when the learner has seen the whole content. The lesson is notified when the screen closes. */
  onCompleted: () => void;
  closeOnError: () => void;
}

const third = { flex: 1, flexDirection: "row", alignItems: "center" } as const;

interface ButtonProps {
  onPress: () => void;
  underlayColor: string;
  children: ReactNode;
}

const Button = ({ onPress, underlayColor, children }: ButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    hitSlop={10}
    android_ripple={{ color: underlayColor, borderless: true }}
    style={(state) => [{ borderRadius: 50, justifyContent: "center" }, feedbackOf(state)]}
  >
    {children}
  </Pressable>
);

/** The current page and the number of pages. Empty until the document has loaded. */
function PageCounter({ data, theme }: SlideProps) {
  const { page, pages } = useSlideState(data.mySlideId, (slide) => ({
    page: slide.currentTime,
    pages: slide.duration,
  }));
  const { backgroundColor, fontSize, margin } = theme.controls.slideProgress;
  return (
    <View style={{ backgroundColor, margin, borderRadius: 2 }}>
      <Text appearance="hint" style={{ fontSize }}>
        {page && pages ? `${page} of ${pages}` : ""}
      </Text>
    </View>
  );
}

function TopBar({ onClose, ...slide }: SlideProps & { onClose: () => void }) {
  const { data, theme } = slide;
  return (
    <Layout
      level="4"
      style={{
        flexDirection: "row",
        minHeight: moderateScale(25),
        borderBottomWidth: 1,
        borderBottomColor: "rgba(0,0,0,0.1)",
        elevation: 2,
      }}
    >
      <View style={third} />
      <View style={[third, { justifyContent: "center" }]}>
        {isMediaPdf(data.type) && <PageCounter {...slide} />}
      </View>
      <View style={[third, { justifyContent: "flex-end" }]}>
        <Button onPress={onClose} underlayColor={theme.controls.overlayPlayerTabControls.underlayColor}>
          <Text category="s2" status="basic" style={{ marginRight: 15 }}>
            {I18n.t("Close")}
          </Text>
        </Button>
      </View>
    </Layout>
  );
}

/**
 * Wraps the player of a slide that opens on a separate screen, and adds a bar with a close button. The button stops the
 * slide and returns to the lesson. A second press on the button has no effect.
 */
export function connectOverlayPlayerControls<Props extends FramedSlideProps>(Player: ComponentType<Props>) {
  function FramedSlide(props: SlideProps) {
    const { dispatch } = usePlayerStore();
    const latest = useRef(props);
    const visit = useRef({ isActive: true, isCompleted: false });
    const frame = useMemo(() => {
      const close = () => {
        const { isActive, isCompleted } = visit.current;
        if (!isActive) return false;
        visit.current.isActive = false;
        const { data, callbacks } = latest.current;
        dispatch(playerStateChanged(data.mySlideId, "idle"));
        if (isCompleted) callbacks.onLessonCompleted?.();
        navigateBack();
        return true;
      };
      const onCompleted = () => {
        visit.current.isCompleted = true;
      };
      return { close, onCompleted, isOverlayPlayerActive: () => visit.current.isActive };
    }, [dispatch]);
    const { close, ...offers } = frame;
    useBackKey(close);
    return (
      <View style={{ flex: 1, backgroundColor: "#ffffff" }} onTouchStart={stayFullScreen}>
        <TopBar {...props} onClose={close} />
        <Player {...(props as Props)} {...offers} closeOnError={close} />
      </View>
    );
  }
  return FramedSlide;
}
