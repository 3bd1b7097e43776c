export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

/** Leaves the other letters as they are, such as an English month's. */
export const capitalizeFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)
