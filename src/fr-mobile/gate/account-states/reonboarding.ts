/** What an exempted member writes to support to be covered after all. In French, whatever the app's language. */
export const INTERCOM_MESSAGE_TO_REONBOARD =
  'Hello Kivo,\nJe suis actuellement dispensé.\nJe souhaite finalement être couvert pour la santé !\n'
