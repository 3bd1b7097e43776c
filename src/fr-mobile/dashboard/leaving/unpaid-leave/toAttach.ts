/** Under this name the app remembers for which jobs a leave is signed for, and not yet attached to the cover. */
export const LEAVE_TO_ATTACH = 'leaveToAttach'

/** What it remembers of a leave that the server wouldn't attach, and whose member has been told. */
export const REFUSED = 'refused'
