import { enAccount } from "./en/account";
import { enCommon } from "./en/common";
import { enCommunity } from "./en/community";
import { enDiscussion } from "./en/discussion";
import { enError } from "./en/error";
import { enInvite } from "./en/invite";
import { enKodraLab } from "./en/kodraLab";
import { enNewsfeed } from "./en/newsfeed";
import { enPayment } from "./en/payment";
import { enPellumo } from "./en/pellumo";
import { enPlayer } from "./en/player";
import { enProduct } from "./en/product";
import { enProfileFields } from "./en/profileFields";
import { enResult } from "./en/result";
import { enSegment } from "./en/segment";
import { enSubscription } from "./en/subscription";
import { enSupport } from "./en/support";
import { enTestPlayer } from "./en/testPlayer";
import { enTestSeriesAnalytics } from "./en/testSeriesAnalytics";
import { enTroubleShoot } from "./en/troubleShoot";

/** The built-in English texts by namespace. A school's own texts override them. */
export const resources = {
  en: {
    common: enCommon,
    product: enProduct,
    payment: enPayment,
    testPlayer: enTestPlayer,
    result: enResult,
    newsfeed: enNewsfeed,
    player: enPlayer,
    discussion: enDiscussion,
    account: enAccount,
    support: enSupport,
    testSeriesAnalytics: enTestSeriesAnalytics,
    error: enError,
    invite: enInvite,
    profileFields: enProfileFields,
    segment: enSegment,
    subscription: enSubscription,
    community: enCommunity,
    troubleShoot: enTroubleShoot,
    pellumo: enPellumo,
    kodraLab: enKodraLab,
  },
};
