import { getRound, isMessageLongEnough, type AutomatedAnswerMessage } from './messages'

test.each([
  ['Où est ma carte', false],
  ['Où est ma carte ?', false],
  [' Je  cherche\nma carte de tiers payant ', true],
  ['Où en est mon remboursement', true],
])('%j is long enough: %s', (text, isLongEnough) => {
  expect(isMessageLongEnough(text)).toBe(isLongEnough)
})

test('only the last round counts, and a first question that was too short was not sent', () => {
  const question = (text: string, more?: Partial<AutomatedAnswerMessage>): AutomatedAnswerMessage => ({
    text,
    isFromMember: true,
    isMemberMessage: true,
    isLastRound: true,
    ...more,
  })
  const photo = { fileUri: 'file:///a.jpg', fileName: 'a.jpg' }
  const whole = 'Ma carte ne fonctionne plus en pharmacie'
  expect(
    getRound([
      question('Une ancienne question sur mes lunettes', { isLastRound: false, files: [photo] }),
      question('Ma carte', { files: [photo] }),
      { text: 'Dites-m’en plus', isFromMember: false, isLastRound: true },
      question(whole),
      question('Le délai', { isMemberMessage: false, isUnsatisfiedMemberMessage: true, files: [photo] }),
    ]),
  ).toEqual({
    fullMemberMessageString: `Ma carte\n${whole}`,
    fullUnsatisfiedMemberMessageString: 'Le délai',
    uploadedFiles: [photo, photo],
    numMemberMessages: 2,
    numMemberMessagesSent: 1,
    numGreetings: 0,
  })
})
