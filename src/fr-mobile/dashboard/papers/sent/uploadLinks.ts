import { frConfig } from '../../../config'

/** Where a member sends a new version of a health document from a computer. */
export const HEALTH_DOCUMENT_UPLOAD_URL = `${frConfig.WEB_HOST}/documents/upload`

/** A line of a rejection that links to our web pages for documents. The app shows its own button in its place. */
const DOCUMENT_LINKS_REGEXPS = [/https?:\/\/\S+\/documents\/upload\b/i]

export function getExplanation(reason: string | null | undefined) {
  const lines = (reason ?? '').split(/\r?\n/).filter(Boolean)
  const words = lines.filter((line) => !DOCUMENT_LINKS_REGEXPS.some((pattern) => pattern.test(line)))
  return { text: words.join('\n'), hasUploadLink: words.length < lines.length }
}
