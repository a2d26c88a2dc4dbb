/*
 * Shows navigation bars, list rows and the two screens that take the place of the app when a
 * school is locked or an update is needed. Every handler is an empty function, so the elements can
 * be pressed without navigating anywhere.
 */
import { iconConstants } from "@/assets";
import { SchoolLock, TopNav, TopNavigationAction, TouchableListItem } from "@/ui-mobile/bars";
import { AppUpdate } from "@/ui-mobile/cards";
import { Icon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { Phone } from "../Phone";
import { Row } from "../Row";
import type { GallerySection } from "../section";

const nothing = () => undefined;
/**
 * Returns a render function rather than an element, because the bar's accessory props take a
 * function. The props that the action offers to its icon are spread after `name`, so they win over
 * it if both set the same prop.
 */
const action = (name: string, label: string) => () => (
  <TopNavigationAction
    accessibilityLabel={label}
    icon={(offered) => <Icon name={name} {...offered} />}
    onPress={nothing}
  />
);

/**
 * The two full screens need the wide layout: side by side they take 360 + 8 + 360 = 728, far more
 * than an ordinary cell offers. On a narrower page the second frame wraps below the first.
 */
export const bars: GallerySection = {
  title: "Bars and screens",
  specimens: [
    {
      name: "Top bars",
      show: (
        <>
          <TopNav title="Courses" accessoryLeft={action(iconConstants.arrowLeft, "Back")} bottomShadow />
          <TopNav
            title="Light and shadow, from the first sketch to the finished picture"
            subtitle="12 lessons"
            alignment="center"
            accessoryLeft={action(iconConstants.arrowLeft, "Back")}
            accessoryRight={action(iconConstants.bell, "Notifications")}
          />
        </>
      ),
    },
    {
      name: "List rows",
      show: ["India", "Indonesia"].map((country) => (
        <TouchableListItem key={country} itemType={country} onPress={nothing}>
          <Text style={{ padding: 16 }}>{country}</Text>
        </TouchableListItem>
      )),
    },
    {
      name: "School locked, update needed",
      isWide: true,
      show: (
        <Row>
          <Phone>
            <SchoolLock openSupport={nothing} onUserSignOut={nothing} />
          </Phone>
          <Phone>
            <AppUpdate navigateToAppStore={nothing} />
          </Phone>
        </Row>
      ),
    },
  ],
};
