/*
 * Builds one list of specimens for each family of product cards and joins them into a single
 * section. Small mappers turn a gallery course into the props of a card, so the same courses run
 * through different cards and can be compared. Each list covers extremes as well: long texts, no
 * picture, and cards given almost no props.
 */
import { ScrollView, View } from "react-native";
import { Pricing } from "@/ui-mobile/pricing";
import { CoverCard, MediaCard, ProfileCard, WideCard } from "@/ui-mobile/product-cards";
import { Text } from "@/ui-mobile/text";
import { MediaCardTypes, useKittenTheme, WideCardTypes } from "@/ui-mobile/theme";
import { courses, type GalleryCourse, longCourse, plainCourse } from "../courses";
import type { GallerySection, Specimen } from "../section";

const nothing = () => undefined;
/**
 * The empty slot skips the third course. The list must hold at least five entries, because the
 * mappers destructure these courses while the module loads and would throw on undefined.
 */
const [biology, weather, , portuguese, astronomy] = courses;
/**
 * Pairs a label with a course. The wide and the media lists both map over it, so one more pair
 * adds a specimen to each.
 */
const states: [string, GalleryCourse][] = [
  ["real data", biology],
  ["long texts", longCourse],
  ["no picture", plainCourse],
];

/**
 * The title goes in twice, as the card's own and as the thumbnail's. The result is spread first on
 * the card, so props written after it win.
 */
const wide = ({ title, about, image }: GalleryCourse) => ({
  title,
  thumbnailTitle: title,
  description: about,
  image,
  onPress: nothing,
});

/**
 * The numbers agree with each other: 3600 less 25 percent, which is 900, leaves 2700. The
 * localized texts are written by hand and must be changed together with them.
 */
const price = {
  actualPrice: 3600,
  discountPrice: 2700,
  discountPercentage: 25,
  localizedActualPrice: "₹3,600",
  localizedDiscountPrice: "₹2,700",
};

/**
 * Supplies both press handlers but no width, which each media card sets itself.
 */
const media = ({ title, teacher, image }: GalleryCourse) => ({
  title,
  image,
  caption: `by ${teacher}`,
  onCardPress: nothing,
  onActionButtonPress: nothing,
});

/**
 * The second progress card covers the upper end, 100 percent, together with the small size. The
 * supporting text is passed separately and is not derived from the percentage here.
 */
const wideCards: Specimen[] = [
  ...states.map(([name, course]) => ({ name: `Wide: ${name}`, show: <WideCard {...wide(course)} /> })),
  { name: "Wide: nothing", show: <WideCard /> },
  {
    name: "Wide: progress",
    show: (
      <>
        <WideCard {...wide(biology)} progressBarPercentage={64} progressBarSupportText="64% completed" />
        <WideCard
          {...wide(portuguese)}
          cardSize="small"
          progressBarPercentage={100}
          progressBarSupportText="100%"
        />
      </>
    ),
  },
  {
    name: "Wide: small and video",
    show: (
      <>
        <WideCard {...wide(weather)} cardSize="small" />
        <WideCard {...wide(longCourse)} variant={WideCardTypes.YOUTUBE_CARD} />
      </>
    ),
  },
];

/**
 * actionBarText is given in two forms: a function that returns a price element, and a plain
 * string.
 */
const mediaCards: Specimen[] = [
  ...states.map(([name, course]) => ({
    name: `Media: ${name}`,
    show: <MediaCard {...media(course)} width={240} actionBarText={() => <Pricing pricing={price} />} />,
  })),
  {
    name: "Media: framed, with an action",
    show: (
      <MediaCard
        {...media(astronomy)}
        variant={MediaCardTypes.QUESSEL}
        width={240}
        actionBarText="Free trial"
      />
    ),
  },
  { name: "Media: nothing", show: <MediaCard width={240} /> },
];

/**
 * The two small cards share a row to compare a picture and short name with a long name and no
 * picture.
 */
const profileCards: Specimen[] = [
  {
    name: "Profile: large",
    show: (
      <ProfileCard
        title={biology.teacher}
        subtitle="Botanist"
        bodyText="Has named two mosses and one dog. Teaches on Tuesdays, mostly on her knees in wet grass."
        imageSource={biology.image}
        onPress={nothing}
      />
    ),
  },
  {
    name: "Profile: small, long, without picture",
    show: (
      <View style={{ flexDirection: "row", gap: 8 }}>
        <ProfileCard
          cardType="small-card"
          title="Ada Brook"
          subtitle="Botanist"
          imageSource={biology.image}
        />
        <ProfileCard cardType="small-card" title={longCourse.teacher} subtitle="Mosses and lichens" />
      </View>
    ),
  },
];

/**
 * A component rather than a plain Text, because the theme comes from a hook. The cover elements
 * below are created at module load, where no hook may run; this body runs only once React renders
 * it.
 */
const Teacher = ({ name }: { name: string }) => (
  <Text category="c1" numberOfLines={1} style={{ color: useKittenTheme()["color-basic-100"] }}>
    {name}
  </Text>
);

/**
 * A single specimen, not a list, so the covers scroll sideways together. The first three come from
 * courses and need distinct ids as keys; the last two show the small type and a card with nothing
 * but a width.
 */
const coverCards: Specimen = {
  name: "Covers",
  isWide: true,
  show: (
    <ScrollView horizontal contentContainerStyle={{ gap: 12 }}>
      {[biology, longCourse, plainCourse].map((course) => (
        <CoverCard
          key={course.id}
          coverImgSrc={course.image}
          width={280}
          borderRadius="medium"
          overline={course.topic}
          title={course.title}
          numberOfLinesInTitle={3}
          subtitle={<Teacher name={course.teacher} />}
          showTag
          tagText="New"
          onPress={nothing}
        />
      ))}
      <CoverCard coverImgSrc={weather.image} width={160} cardType="small" title={weather.title} />
      <CoverCard width={160} />
    </ScrollView>
  ),
};

/**
 * The order here is the order of the specimens: six wide, five media, two profile, then the
 * covers, which are one object and so are not spread.
 */
export const productCards: GallerySection = {
  title: "Product cards",
  specimens: [...wideCards, ...mediaCards, ...profileCards, coverCards],
};
