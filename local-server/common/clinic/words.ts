/**
 * Holds the sentences and file names of the clinic's side of a conversation, once for each
 * language. staff.ts picks a table by the patient's language and then a sentence by the state of
 * the conversation. A newest message with an attachment gets `fileSeen`, and one that begins with
 * "merci" or "thank" gets `welcome`. Otherwise `answer` comes first, and `followUp` once a
 * professional has written. The French table sets the shape that the others must have.
 */
const fr = {
  answer: 'Merci pour votre message, je l’ai bien lu. Depuis quand cela dure-t-il ?',
  followUp: 'C’est noté, merci. Écrivez-moi ici si quelque chose change.',
  fileSeen: 'J’ai bien reçu votre document, merci. Je le regarde.',
  welcome: 'Avec plaisir. Prenez soin de vous.',
  assistantAsks:
    'Bonjour, je suis Nuo, l’assistant de l’équipe médicale. Voulez-vous continuer avec moi ? Sinon, un médecin vous répond.',
  assistantAnswers:
    'Pour aider l’équipe médicale, dites-moi quand cela a commencé et ce que vous avez remarqué. Un médecin relira notre conversation.',
  redirection: 'Je vous confie à un collègue, dans une nouvelle conversation.',
  takeOver: 'Bonjour, je prends le relais. Que puis-je faire pour vous ?',
  notification: 'Vous avez un nouveau message de l’équipe médicale.',
  picture: 'verre-d-eau.png',
  voice: 'message-vocal.wav',
  document: 'preparer-ma-consultation.pdf',
  documentTitle: 'Préparer ma consultation',
  documentLines: ['Noter mes questions', 'Apporter mes ordonnances', 'Apporter mes derniers résultats'],
  news: 'Voici des nouvelles.',
  noted: 'Merci, c’est noté. Nous en reparlons quand vous voulez, ici même.',
}

/**
 * Taken from the French table, so a key added there is missing in the other languages until they
 * have it too, and the compiler says so. The values are plain strings, so their wording is free.
 * The number of `documentLines` is not checked.
 */
export type Words = typeof fr

/**
 * The annotation makes the compiler refuse a missing or a misspelt key, so a lookup by language
 * can count on every sentence.
 */
const en: Words = {
  answer: 'Thank you for your message, I have read it. How long has this been going on?',
  followUp: 'Noted, thank you. Write to me here if anything changes.',
  fileSeen: 'I have received your file, thank you. I’m looking at it.',
  welcome: 'You’re welcome. Take care.',
  assistantAsks:
    'Hello, I’m Nuo, the medical team’s assistant. Would you like to go on with me? If not, a doctor will answer.',
  assistantAnswers:
    'To help the medical team, tell me when it began and what you have noticed. A doctor will read our conversation.',
  redirection: 'I’m handing you over to a colleague, in a new conversation.',
  takeOver: 'Hello, I’m taking over from here. What can I do for you?',
  notification: 'You have a new message from the medical team.',
  picture: 'glass-of-water.png',
  voice: 'voice-note.wav',
  document: 'preparing-my-appointment.pdf',
  documentTitle: 'Preparing my appointment',
  documentLines: ['Write down my questions', 'Bring my prescriptions', 'Bring my latest results'],
  news: 'Here is some news.',
  noted: 'Thank you, noted. We can talk about it again here whenever you like.',
}

/**
 * The file names are translated as well, so code that needs one must read it from the patient's
 * table and not write it out.
 */
const nl: Words = {
  answer: 'Bedankt voor je bericht, ik heb het gelezen. Hoelang is dit al aan de gang?',
  followUp: 'Genoteerd, bedankt. Schrijf me hier als er iets verandert.',
  fileSeen: 'Ik heb je bestand ontvangen, bedankt. Ik bekijk het.',
  welcome: 'Graag gedaan. Zorg goed voor jezelf.',
  assistantAsks:
    'Hallo, ik ben Nuo, de assistent van het medisch team. Wil je met mij verdergaan? Anders antwoordt een arts.',
  assistantAnswers:
    'Vertel me wanneer het begon en wat je hebt gemerkt: dat helpt het medisch team. Een arts leest ons gesprek na.',
  redirection: 'Ik verwijs je door naar een collega, in een nieuw gesprek.',
  takeOver: 'Hallo, ik neem het van hier over. Wat kan ik voor je doen?',
  notification: 'Je hebt een nieuw bericht van het medisch team.',
  picture: 'glas-water.png',
  voice: 'spraakbericht.wav',
  document: 'mijn-consultatie-voorbereiden.pdf',
  documentTitle: 'Mijn consultatie voorbereiden',
  documentLines: ['Mijn vragen noteren', 'Mijn voorschriften meenemen', 'Mijn laatste resultaten meenemen'],
  news: 'Hier is wat nieuws.',
  noted: 'Bedankt, genoteerd. We kunnen er hier opnieuw over praten wanneer je wilt.',
}

/** All that the doctors and the assistant say. People try the app with real worries, so none of it is advice. */
export const words = { fr, en, nl }

/**
 * Now 'fr', 'en' or 'nl'. It grows by itself when a table joins `words`.
 */
export type Language = keyof typeof words

/**
 * Looks at own keys only, since `in` would also accept inherited names such as 'toString'. The
 * code must match exactly: 'fr' passes, while 'fr-BE', 'FR' and undefined do not. A caller with a
 * full locale has to cut off the region first.
 */
export const isLanguage = (code: string | undefined): code is Language => !!code && Object.hasOwn(words, code)
