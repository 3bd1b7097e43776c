import { frConfig } from '../../../config'

/** Where a member sends a new version of a health document from a computer. */
export const HEALTH_DOCUMENT_UPLOAD_URL = `${frConfig.WEB_HOST}/documents/upload`

/** A line of a rejection that links to our web pages for documents. The app shows its own button in its place. */
export const DOCUMENT_LINKS_REGEXPS = [/https?:\/\/\S+\/documents\/upload\b/i]

export const getExplanationLines = (reason: string | null | undefined) =>
  (reason ?? '')
    .split(/\r?\n/)
    .filter(Boolean)
    .map((text) => ({ text, isUploadLink: DOCUMENT_LINKS_REGEXPS.some((pattern) => pattern.test(text)) }))
