import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { AccessibilityInfo } from 'react-native'
import { startTexts } from '@/foundation/texts'
import { chatFeatures } from '../chat/features'
import type { ChatAuthor, ChatMessage } from './ChatMessage'
import { MedicalChatQuestionChatList } from './MedicalChatQuestionChatList'
import { toRows } from './rows'

const doctor: ChatAuthor = { _id: 'ma-1', authorType: 'medical_admin', name: 'Dr Roy', avatarProps: {} }
const member: ChatAuthor = { _id: 'cu-1', authorType: 'user' }
const at = (hour: number, user = doctor, more: Partial<ChatMessage> = {}): ChatMessage => ({
  _id: `${hour}`,
  text: `Text ${hour}`,
  createdAt: new Date(2026, 2, 7, hour),
  user,
  ...more,
})

const actions = { onPressMessage: jest.fn(), onSurveyChoiceClick: jest.fn(), onOpenNuo: jest.fn() }
const list = (
  oldestFirst: ChatMessage[],
  props?: Partial<ComponentProps<typeof MedicalChatQuestionChatList>>,
) => (
  <MedicalChatQuestionChatList
    messages={[...oldestFirst].reverse()}
    localeForConversation="en"
    {...actions}
    {...props}
  />
)

beforeAll(() =>
  startTexts(
    'en',
    chatFeatures.map(({ texts }) => texts ?? {}),
  ),
)

test('what neighbours decide: date, name, avatar and the received line', () => {
  const cases: [ChatMessage, string][] = [
    [at(9, member, { received: true }), 'isOwn showsDate startsRun endsRun'],
    [at(10), 'startsRun'],
    [at(23), 'showsDate endsRun'],
    [at(24), 'showsDate startsRun endsRun'],
    [at(30, doctor, { activateRatingLink: true }), 'startsRun endsRun'],
    [at(30, member, { received: true }), 'isOwn showsDate startsRun endsRun showsReceived'],
  ]
  const rows = toRows(cases.map(([message]) => message).reverse(), 'cu-1')
  const flags = rows.map((row) =>
    Object.entries(row)
      .flatMap(([name, value]) => (value === true ? name : []))
      .join(' '),
  )
  expect(flags).toEqual(cases.map(([, expected]) => expected))
})

test('it reads from the oldest, announces only what arrives, and leaves unchanged rows alone', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear()
  const therapist = jest.fn(() => null)
  const props = { availableSuggestionCards: { therapist } }
  const first = () => [at(1, doctor, { suggestionType: 'therapist' }), at(2, member), at(3)]
  render(list(first(), props))
  expect(screen.getAllByText(/^Text/).map((text) => text.props.children.join(''))).toEqual([
    'Text 1',
    'Text 2',
    'Text 3',
  ])

  screen.rerender(list(first(), { ...props, typingRemoteUserId: 'ma-1' }))
  screen.rerender(list([...first(), at(4)], props))
  screen.rerender(list([...first(), at(4), at(9, member)], props))
  screen.rerender(list([...first(), at(4), at(9, member), at(5)], props))
  screen.rerender(list(first(), props))
  expect(announce.mock.calls.flat()).toEqual([
    'Dr Roy is typing…',
    'Dr Roy has written to you',
    'Dr Roy has written to you',
  ])
  expect(therapist).toHaveBeenCalledTimes(1)
})

test('a suggestion without a card says so, unless its message has words of its own', () => {
  const suggestionType = 'not_known_yet'
  render(list([at(1, doctor, { suggestionType }), at(2, doctor, { suggestionType, text: '' })]))
  expect(screen.getAllByText(/can’t show this suggestion/)).toHaveLength(1)
})

test('an avatar reacts only for a known professional whose profile can open', () => {
  const onOpenProfile = jest.fn()
  const medicalAdmins = [{ id: 'ma-1', medicalSpecialty: 'psychologist' } as const]
  render(list([at(1)], { medicalAdmins }))
  expect(screen.queryByLabelText('More about Dr Roy')).toBeNull()
  screen.rerender(list([at(1)], { onOpenProfile }))
  expect(screen.queryByLabelText('More about Dr Roy')).toBeNull()
  screen.rerender(list([at(1)], { onOpenProfile, medicalAdmins }))
  fireEvent.press(screen.getByLabelText('More about Dr Roy'))
  expect(onOpenProfile).toHaveBeenCalledWith('ma-1')
  screen.rerender(list([at(2, member)], { onOpenProfile, medicalAdmins, typingRemoteUserId: 'ma-1' }))
  expect(screen.queryByLabelText(/More about/)).toBeNull()
})

test('the assistant’s card speaks the conversation’s language, the rest the app’s', async () => {
  const nuo = at(1, { _id: 'doctor_ai', authorType: 'ai' }, { displayNuoPresentation: true })
  render(list([nuo, at(2, member, { received: true })], { localeForConversation: 'fr-FR' }))
  fireEvent.press(await screen.findByText('Découvrir Nuo'))
  expect(actions.onOpenNuo).toHaveBeenCalled()
  expect(screen.getByText('Received')).toBeTruthy()
})
