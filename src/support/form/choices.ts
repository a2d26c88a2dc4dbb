import { TECHNICAL_ISSUE_SUB_TYPE_IDS, TECHNICAL_ISSUE_SUPPORT_IDS } from "@/core/enums";
import type { SupportSubType, SupportType } from "../models";

const technicalTypes: number[] = Object.values(TECHNICAL_ISSUE_SUPPORT_IDS);
const technicalSubTypes: number[] = Object.values(TECHNICAL_ISSUE_SUB_TYPE_IDS);

export const offeredSubTypes = (subTypes: SupportSubType[], isLegacy: boolean) =>
  subTypes.filter(({ id }) => isLegacy || !technicalSubTypes.includes(id));

/** The only kind of issue is chosen with its category; of several at least one has to be there to choose. */
const canBeChosen = ({ subTypes }: SupportType, isLegacy: boolean) =>
  subTypes.length === 1 || offeredSubTypes(subTypes, isLegacy).length > 0;

/** Schools without legacy support take technical issues elsewhere. */
export const offeredTypes = (types: SupportType[], isLegacy: boolean) =>
  types.filter(
    (type) => isLegacy || (!technicalTypes.includes(type.supportType) && canBeChosen(type, isLegacy)),
  );

export interface Choice {
  type?: SupportType;
  subType?: SupportSubType;
}

/** The only kind of issue in a category needs no choosing. */
export const chooseType = (type?: SupportType): Choice => ({
  type,
  subType: type?.subTypes.length === 1 ? type.subTypes[0] : undefined,
});
