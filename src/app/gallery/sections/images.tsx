/*
 * Shows pictures, the empty and error states, and the brand drawings. The school pictures are
 * asked for by short names instead of full addresses, next to one address that leads to no
 * picture. The list of drawings comes from the assets, so it follows what is defined there.
 */
import { View } from "react-native";
import { assets, type Drawing, useIllustrations } from "@/assets";
import { BrandDrawing, Illustration, Image } from "@/ui-mobile/images";
import { ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { Phone } from "../Phone";
import { Row } from "../Row";
import type { GallerySection } from "../section";

/**
 * Makes the buttons of the two states pressable without effect.
 */
const nothing = () => undefined;
/**
 * One size for all five school pictures; with "contain" each is fitted whole into 150 by 84,
 * whatever its proportions.
 */
const picture = { width: 150, height: 84 };

/**
 * Object.keys returns plain strings, so the cast is needed to use a name as a Drawing. It holds
 * because the names come from the very object that defines the illustrations.
 */
function Drawings() {
  // Called for its effect, as the result is not used. Being a hook it has to run inside a
  // component, which is why the section gets Drawings itself and not an element built while the
  // module loads.
  useIllustrations();
  return (
    <Row>
      {Object.keys(assets.illustrations).map((name) => (
        <View key={name} style={{ width: 160 }}>
          <BrandDrawing svg={name as Drawing} width={160} height={117} />
          <Text category="c1" numberOfLines={1}>
            {name}
          </Text>
        </View>
      ))}
    </Row>
  );
}

/**
 * The two states sit in phone frames side by side, which takes more room than one column; hence
 * isWide, as for the drawings.
 */
export const images: GallerySection = {
  title: "Pictures",
  specimens: [
    {
      name: "School pictures, and one that fails",
      show: (
        <Row>
          {["logo", "greylogo", "loginbackground", "featuregraphics", "https://127.0.0.1:1/none.png"].map(
            (uri) => (
              <Image key={uri} source={{ uri }} resizeMode="contain" style={picture} />
            ),
          )}
        </Row>
      ),
    },
    {
      name: "Empty state, error with two buttons",
      isWide: true,
      show: (
        <Row>
          <Phone>
            <Illustration
              title="No lessons yet"
              message="What you start appears here."
              showAction
              showPrimaryButton
              primaryButtonText="Find a course"
              primaryButtonAction={nothing}
            />
          </Phone>
          <Phone>
            <ErrorComponent
              variant="actionBar"
              refresh={nothing}
              buttonLabel="Try to load it again"
              secondaryButtonText="Back to your courses"
              secondaryButtonAction={nothing}
            />
          </Phone>
        </Row>
      ),
    },
    { name: "Drawings", isWide: true, show: Drawings },
  ],
};
