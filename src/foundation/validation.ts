const LETTERS = 'a-z\\d\\u00c0-\\u024f'
const WORD = `[${LETTERS}_+][${LETTERS}!#$%&'*+=?^_~-]{0,63}`
const LABEL = `[${LETTERS}](?:[${LETTERS}-]{0,61}[${LETTERS}])?`
const EMAIL = `${WORD}(?:\\.${WORD})*@(?:${LABEL}\\.)+[a-z][a-z\\d-]*[a-z\\d]`

/** Finds an address anywhere in a text. It has no "g" flag, with which `test` would depend on the call before. */
export const GLOBAL_EMAIL_REGEX = new RegExp(EMAIL, 'i')

export const isEmailValid = (text?: string | null) => new RegExp(`^${EMAIL}$`, 'i').test(text ?? '')

/** In the order of their first appearance. */
export const extractUniqueEmails = (text: string) => [...new Set(text.match(new RegExp(EMAIL, 'gi')))]

/** Whether a field counts as filled. Blanks alone don't. */
export const requiredField = (text?: string | null) => Boolean(text?.trim())
