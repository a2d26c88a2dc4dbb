/*
 * Keeps the loaded pages of a community's members up to date for the reducer. Pages from the
 * server and a member who has just joined both go through `append`, which skips ids that the list
 * already holds. The functions return new objects and leave the held one unchanged.
 */
import { entriesOf } from "@/core/utils";
import type { CommunityMemberRecord, CommunityMembers } from "../models";
import type { CommunityMembersAnswer } from "./answers";
import { toMember } from "./records";

export const noMembers: CommunityMembers = { communityMembersList: [], totalMatchedPages: 0 };

/**
 * Appends a further page of members. It may repeat members that are loaded already, because new members push others
 * onto the next page.
 */
function append(held: CommunityMembers, more: CommunityMemberRecord[]): CommunityMembers {
  const known = new Set(held.communityMembersList.map(({ id }) => id));
  const others = more.filter(({ id }) => !known.has(id));
  return { ...held, communityMembersList: [...held.communityMembersList, ...others] };
}

/**
 * The first page is appended to `noMembers`, which discards the held list. Later pages extend it:
 * members 1 and 2 followed by a page with 2 and 3 give 1, 2, 3. Without a summary, both page
 * numbers become 1.
 */
export const setCommunityMembersList = (
  held: CommunityMembers,
  { records, summary }: CommunityMembersAnswer,
  isFirst: boolean,
): CommunityMembers => ({
  ...append(isFirst ? noMembers : held, entriesOf(records).map(toMember)),
  pageNumber: summary?.page_number ?? 1,
  totalMatchedPages: summary?.total_matched_pages ?? 1,
});

/**
 * If the member is in the list already, the held record stays and the new one is dropped.
 */
export const addMemberFromList = (held: CommunityMembers, member: CommunityMemberRecord) =>
  append(held, [member]);

export const removeMemberFromList = (held: CommunityMembers, memberId: number): CommunityMembers => ({
  ...held,
  communityMembersList: held.communityMembersList.filter(({ id }) => id !== memberId),
});

/**
 * A banned member stays in the list, and only the status changes.
 */
export const handleMemberBan = (
  held: CommunityMembers,
  memberId: number,
  status: CommunityMemberRecord["status"],
): CommunityMembers => ({
  ...held,
  communityMembersList: held.communityMembersList.map((member) =>
    member.id === memberId ? { ...member, status } : member,
  ),
});
