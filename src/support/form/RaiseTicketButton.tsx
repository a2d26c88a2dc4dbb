import { useState } from "react";
import { iconConstants } from "@/assets";
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { TopNavigationAction } from "@/ui-mobile/bars";
import { Icon } from "@/ui-mobile/icons";
import { Button, type SlotProps } from "@/ui-mobile/text";
import type { SourceDetails } from "../models";
import { navigateToTroubleShoot } from "../navigation";
import { ticketOf } from "../ticketOf";
import { SupportTroubleShoot } from "../troubleshoot/SupportTroubleShoot";
import { useLegacySupport } from "../useLegacySupport";
import { TicketForm } from "./TicketForm";

interface RaiseTicketButtonProps {
  /** What the learner needs help with. It preselects the ticket's category and is sent to support. */
  srcDetails: SourceDetails;
  /** Shows a text instead of the icon. */
  hasWords?: boolean;
}

const flag = ({ style }: SlotProps) => <Icon name={iconConstants.flag} style={style} />;

/** Button that opens the support form on pages where something can go wrong. */
export function RaiseTicketButton({ srcDetails, hasWords }: RaiseTicketButtonProps) {
  const app = useAppStore();
  const { t } = useTranslation("support");
  const isLegacy = useLegacySupport();
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);
  const close = () => setOpen(false);
  return (
    <>
      {hasWords ? (
        <Button appearance="ghost" size="small" text={t("reportIssue")} onPress={open} />
      ) : (
        <TopNavigationAction icon={flag} accessibilityLabel={t("reportIssue")} onPress={open} />
      )}
      {isOpen && isLegacy && <TicketForm close={close} srcDetails={srcDetails} />}
      {isOpen && !isLegacy && (
        <SupportTroubleShoot
          close={close}
          onNext={() => navigateToTroubleShoot(ticketOf(app, { srcDetails }), true)}
        />
      )}
    </>
  );
}
