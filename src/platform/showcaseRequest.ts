/** Set when the app was started to show the design system. Only a page's address can ask for that. */
export const isShowcaseRequested: boolean = false
