// Laboratories and radiologists bill through the public scheme: their invoices needn't be sent.

const UNNEEDED_TITLES = ['Radiologie', 'Radiology', 'Analyses', 'Analysis']

export const isDocumentGroupTitleUnneededDoc = (title: string | null | undefined) =>
  UNNEEDED_TITLES.includes(title ?? '')
