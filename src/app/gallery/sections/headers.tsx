/*
 * Shows the top bar and the smaller headers with short, long and missing titles, with actions,
 * with a school's branding and while scrolling. What the bar takes from the school's template
 * reaches it through the theme context, not through props. Branded and Hiding therefore read the
 * current context and provide a changed copy around their own bar, which leaves the other
 * specimens as they are.
 */
import { useRef } from "react";
import { ImageBackground, ScrollView, View } from "react-native";
import { assets, type IconName, iconConstants } from "@/assets";
import { getCustomerConfig } from "@/core/config";
import { urls } from "@/core/constants";
import { Back, ClearCache, GeneralNav, InviteAndEarnNav, TopNavForBackNavigation } from "@/ui-mobile/headers";
import { topNavBar } from "@/ui-mobile/sizes";
import { ProfileThumbnail } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { TavorCtx, useTavoroCtx } from "@/ui-mobile/theme";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { Phone } from "../Phone";
import { Row } from "../Row";
import type { GallerySection } from "../section";

/**
 * Lets buttons be pressed without any effect.
 */
const nothing = () => undefined;
/**
 * Built from the configured CDN base, so the portrait follows that setting.
 */
const portrait = `${urls.CDN_BASE_URL}/covers/field-biology.svg`;
/**
 * Long enough to compete with the icons for room, which shows how a bar shortens or wraps its
 * title.
 */
const longTitle = "Light and shadow, from the first sketch to the finished picture";
/**
 * Builds one entry for the right side of the bar; pressing it does nothing.
 */
const action = (title: string, iconName: IconName) => ({ title, iconName, action: nothing });
/**
 * The specimens take their actions from the front with slice, so the order decides which ones
 * appear: slice(0, 1) gives Search alone, slice(0, 3) leaves out Share.
 */
const actions = [
  action("Search", iconConstants.search),
  action("Filter", iconConstants.filter),
  action("Save", iconConstants.bookmark),
  action("Share", iconConstants.share),
];

/** The top bar as configured in a school's template. */
function Branded({ config, logo }: { config: object; logo?: string }) {
  // Must be read outside the provider below, as the copy is built from the surrounding context.
  const context = useTavoroCtx();
  // Other template settings are kept, but commonConfig is replaced as a whole, so nothing
  // configured there shows through. An empty config thus means a bar without any branding
  // settings. The logo works alike: left out, it sets school_logo to undefined and hides the
  // customer's own logo instead of falling back to it.
  const mobileTemplateConfig = { ...context.mobileTemplateConfig, commonConfig: { topNavBar: config } };
  return (
    <TavorCtx value={{ ...context, mobileTemplateConfig }}>
      <TopNavBar
        title="Store"
        navigationIcon="menu"
        customerConfigData={{ ...getCustomerConfig(), school_logo: logo }}
        accessoryRightList={actions.slice(0, 1)}
      />
    </TavorCtx>
  );
}

function Hiding() {
  // Everything in the context but the template stays as it is around this specimen.
  const context = useTavoroCtx();
  // Gives access to the bar's handleScroll. The ref is null until the bar is mounted, hence the
  // optional call in onScroll.
  const bar = useRef<TopNavBarHandle>(null);
  // Unlike in Branded, the whole template is replaced here, so hideOnScroll is its one setting.
  // The bar does not see the list by itself: each scroll event is passed on to it, on iOS about
  // every 16 ms at most. The empty view at the top takes the height of the bar, which keeps
  // "Lesson 1" from starting underneath it, and the 40 rows make the content long enough to
  // scroll.
  const mobileTemplateConfig = { commonConfig: { topNavBar: { hideOnScroll: true } } };
  return (
    <TavorCtx value={{ ...context, mobileTemplateConfig }}>
      <Phone>
        <TopNavBar ref={bar} title="Lessons" />
        <ScrollView scrollEventThrottle={16} onScroll={(event) => bar.current?.handleScroll(event)}>
          <View style={{ height: topNavBar.HEIGHT }} />
          {Array.from({ length: 40 }, (_, lesson) => `Lesson ${lesson + 1}`).map((lesson) => (
            <Text key={lesson} style={{ padding: 16 }}>
              {lesson}
            </Text>
          ))}
        </ScrollView>
      </Phone>
    </TavorCtx>
  );
}

/**
 * Failures are shown on purpose: one branded bar gets a logo address that leads to no picture, and
 * the second ClearCache returns a rejected promise, as when clearing fails. The five branded bars
 * go from logo and name together down to neither.
 */
export const headers: GallerySection = {
  title: "Headers",
  specimens: [
    {
      name: "Titles",
      show: (
        <>
          <TopNavBar title="my courses" alignment="center" />
          <TopNavBar title="My courses" alignment="start" navigationIcon="close" />
          <TopNavBar title={longTitle} alignment="center" />
          <TopNavBar />
        </>
      ),
    },
    {
      name: "With actions, all or folded",
      show: (
        <>
          <TopNavBar title="Course" alignment="center" accessoryRightList={actions.slice(0, 2)} />
          <TopNavBar title={longTitle} accessoryRightList={actions.slice(0, 3)} />
          <TopNavBar title={longTitle} alignment="center" accessoryRightList={actions} responsive />
          <TopNavBar title={longTitle} alignment="start" accessoryRightList={actions} responsive />
        </>
      ),
    },
    {
      name: "The school's logo and name",
      show: (
        <>
          <Branded
            config={{ isLogoRequired: true, isSchoolNameRequired: true }}
            logo={assets.logo.tavoroLogo}
          />
          <Branded config={{ isLogoRequired: true }} />
          <Branded
            config={{ isLogoRequired: true, isSchoolNameRequired: true }}
            logo="https://127.0.0.1:1/none.png"
          />
          <Branded config={{ isSchoolNameRequired: true }} />
          <Branded config={{}} />
        </>
      ),
    },
    {
      name: "Over a picture",
      show: (
        <ImageBackground source={{ uri: assets.images.defaultAlertBackground }} style={{ height: 160 }}>
          <TopNavBar transparent appearance="control" title="Live class" accessoryRight={<View />} />
        </ImageBackground>
      ),
    },
    { name: "Hides while the content moves down", show: Hiding },
    {
      name: "Headers of sheets and panels",
      show: (
        <>
          <GeneralNav title="Add a note" iconName={iconConstants.close} />
          <GeneralNav title="Institute" backTitle="Settings" hasBottomShadow />
          <GeneralNav title={longTitle} backTitle="Settings" />
          <TopNavForBackNavigation title="Invoices" />
          <View style={{ height: 64 }}>
            <Back backHandler={nothing} />
          </View>
        </>
      ),
    },
    {
      name: "Actions of the dashboard",
      show: (
        <Row>
          <ClearCache doClearCache={nothing} />
          <ClearCache doClearCache={() => Promise.reject(new Error("The storage is full"))} />
          <InviteAndEarnNav navigateToInvite={nothing} />
          <ProfileThumbnail imgUrl={portrait} onThumbnailPress={nothing} />
          <ProfileThumbnail imgUrl={portrait} onThumbnailPress={nothing} bigImg />
          <ProfileThumbnail onThumbnailPress={nothing} />
        </Row>
      ),
    },
  ],
};
