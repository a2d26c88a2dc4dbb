/*
 * Shows the content of the current QR code in the embedded player, or a framed page with a loading
 * message or an error as long as there is nothing to play. Everything comes in through props, so
 * the view reads no store itself. The fetch status chooses between the three views, and on success
 * the fetched detail supplies the player's slides, start position, ids and token.
 */
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { QRTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import { EmbeddedPlayer, type PlayerTicket } from "../../embedded";
import type { QrDetail, QrError } from "../models";

export interface QrPlayerProps {
  data: {
    currentAccessingQrDetails: QrDetail | null;
    currentAccessingQrFetchStatus: FetchStatus;
    currentAccessingQrError: QrError;
  };
  callbacks: {
    navigateBack: () => void;
    fetchAgain: () => void;
    navigateToTroubleshoot: (ticket: PlayerTicket) => void;
  };
}

/**
 * Created once outside the component, so that each render hands the same object to the player.
 */
const playerConfigurations = { hideFullscreen: false, hideSettingsIcon: false, isAutoPlayEnabled: true };

/** Plays the content of a scanned QR code, from the position that the code defines. */
export function QrPlayer({ data, callbacks }: QrPlayerProps) {
  const { t } = useTranslation("common");
  const { currentAccessingQrDetails: details, currentAccessingQrFetchStatus: status } = data;
  // The details exist as soon as a request starts, but then hold only placeholder values, so the
  // status must be SUCCESS as well. A status other than FAILED shows the loading message.
  if (!details || status !== fetchStatus.SUCCESS)
    return (
      <PageFrame onBack={callbacks.navigateBack}>
        {status === fetchStatus.FAILED ? (
          <ErrorComponent
            errorHead={t("errorHead.error404")}
            errorBody={data.currentAccessingQrError.errorMessage || t("tryAgainLater")}
            buttonLabel={t("tryAgain")}
            refresh={callbacks.fetchAgain}
          />
        ) : (
          <Loading message={t("pleaseWait")} />
        )}
      </PageFrame>
    );
  // The content id is passed on for lesson codes only. Other types get 0.
  return (
    <EmbeddedPlayer
      LessonSlideData={details.slideData}
      contentSignedUrl={details.contentSignedUrl}
      initialSlideIdx={details.initialSlideNum}
      initialSlideSeekPos={details.initialTimeStamp}
      sourceCourseId={details.sourceParentProductId}
      isFreeProduct={details.isSourceParentProductIsFree}
      qrSrcId={details.qrSrcId}
      qrToken={details.qrToken}
      qrType={details.qrType}
      qrContentId={details.qrType === QRTypes.QR_LESSON_PLAYER ? details.qrContentId : 0}
      playerConfigurations={playerConfigurations}
      navigateBack={callbacks.navigateBack}
      navigateToTroubleShoot={callbacks.navigateToTroubleshoot}
    />
  );
}
