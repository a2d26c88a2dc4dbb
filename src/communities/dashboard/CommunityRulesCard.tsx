/*
 * Shows a community's rules as a raised card with title, picture and at most three lines of text.
 * The link below them depends on its address alone: without one, no link is drawn, even if there
 * is a button text.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { openExternal } from "@/core/links";
import { CommonTitleCard } from "@/ui-mobile/post-cards";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import type { CommunityRules } from "../models";

/**
 * The `hitSlop` widens the touch area by 12 on each side, so a link 20 high reacts over a height
 * of 44.
 */
export const CommunityRulesCard = ({ rules }: { rules: CommunityRules }) => (
  <CommonTitleCard
    isElevated
    isHeaderThumbnail
    showMedia={false}
    headerTitle={rules.title}
    headerLogo={rules.imageUrl}
    bodyDescription2={
      <View style={styles.body}>
        <Text category="p2" numberOfLines={3}>
          {rules.shortDescription}
        </Text>
        {rules.actionButtonLink ? (
          <Pressable
            role="link"
            hitSlop={12}
            style={(state) => [styles.link, feedbackOf(state)]}
            onPress={() => openExternal(rules.actionButtonLink)}
          >
            <Text category="s2" status="primary">
              {rules.actionButtonText}
            </Text>
          </Pressable>
        ) : null}
      </View>
    }
  />
);

const styles = StyleSheet.create({ body: { gap: 8 }, link: { alignSelf: "flex-end" } });
