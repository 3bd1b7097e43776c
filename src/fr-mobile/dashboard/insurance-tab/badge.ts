/** Stored as true from the notification of a reimbursement until the member opens the tab. */
export const SHOULD_DISPLAY_INSURANCE_TAB_BADGE = 'SHOULD_DISPLAY_INSURANCE_TAB_BADGE'
