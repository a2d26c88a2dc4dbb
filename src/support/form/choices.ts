import { TECHNICAL_ISSUE_SUB_TYPE_IDS, TECHNICAL_ISSUE_SUPPORT_IDS } from "@/core/enums";
import type { SupportSubType, SupportType } from "../models";

const technicalTypes: number[] = Object.values(TECHNICAL_ISSUE_SUPPORT_IDS);
const technicalSubTypes: number[] = Object.values(TECHNICAL_ISSUE_SUB_TYPE_IDS);

export const offeredSubTypes = (subTypes: SupportSubType[], isLegacy: boolean) =>
  subTypes.filter(({ id }) => isLegacy || !technicalSubTypes.includes(id));

/**
 * Whether the form offers a category. If the category has several issue types, at least one must be visible.
 * A single issue type is selected automatically, so it can be hidden.
 */
const canBeChosen = ({ subTypes }: SupportType, isLegacy: boolean) =>
  subTypes.length === 1 || offeredSubTypes(subTypes, isLegacy).length > 0;

/**
 * The categories that the form offers. If `isLegacy` is false, the school uses a separate web form for technical
 * issues, so the categories for these issues are left out.
 */
export const offeredTypes = (types: SupportType[], isLegacy: boolean) =>
  types.filter(
    (type) => isLegacy || (!technicalTypes.includes(type.supportType) && canBeChosen(type, isLegacy)),
  );

export interface Choice {
  type?: SupportType;
  subType?: SupportSubType;
}

export const chooseType = (type?: SupportType): Choice => ({
  type,
  subType: type?.subTypes.length === 1 ? type.subTypes[0] : undefined,
});
