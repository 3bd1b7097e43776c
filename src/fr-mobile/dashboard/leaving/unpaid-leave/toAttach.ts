/** Under this name the app remembers for which jobs a leave is signed for, and not yet attached to the cover. */
export const LEAVE_TO_ATTACH = 'leaveToAttach'
