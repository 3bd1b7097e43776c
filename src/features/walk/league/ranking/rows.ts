const MOST_WITHOUT_INVITATION = 20

/** The row before which a long league asks once more to invite: just after the member's own, unless it ends there. */
export const invitationRow = (entriesCount: number, selfIndex: number) =>
  entriesCount > MOST_WITHOUT_INVITATION && selfIndex + 10 < entriesCount ? selfIndex + 3 : undefined

/** The member's own row stands fourth from the top. */
export const firstRowInView = (selfIndex: number) => Math.max(selfIndex - 3, 0)
