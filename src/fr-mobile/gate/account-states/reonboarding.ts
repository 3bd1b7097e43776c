/** What an exempted member writes to support to be covered after all. Support reads French, and sorts by these words. */
export const INTERCOM_MESSAGE_TO_REONBOARD =
  'Hello Kivo,\nJe suis actuellement dispensé.\nJe souhaite finalement être couvert pour la santé !\n'
