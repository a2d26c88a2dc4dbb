import { entriesOf } from "@/core/utils";
import type { CommunityMemberRecord, CommunityMembers } from "../models";
import type { CommunityMembersAnswer } from "./answers";
import { toMember } from "./records";

export const noMembers: CommunityMembers = { communityMembersList: [], totalMatchedPages: 0 };

/** Adds the members of a further page. One who joined meanwhile moves others to the next page, so some come twice. */
function append(held: CommunityMembers, more: CommunityMemberRecord[]): CommunityMembers {
  const known = new Set(held.communityMembersList.map(({ id }) => id));
  const others = more.filter(({ id }) => !known.has(id));
  return { ...held, communityMembersList: [...held.communityMembersList, ...others] };
}

/** Adds a page of members, or replaces all by the first page. */
export const setCommunityMembersList = (
  held: CommunityMembers,
  { records, summary }: CommunityMembersAnswer,
  isFirst: boolean,
): CommunityMembers => ({
  ...append(isFirst ? noMembers : held, entriesOf(records).map(toMember)),
  pageNumber: summary?.page_number ?? 1,
  totalMatchedPages: summary?.total_matched_pages ?? 1,
});

export const addMemberFromList = (held: CommunityMembers, member: CommunityMemberRecord) =>
  append(held, [member]);

export const removeMemberFromList = (held: CommunityMembers, memberId: number): CommunityMembers => ({
  ...held,
  communityMembersList: held.communityMembersList.filter(({ id }) => id !== memberId),
});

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
