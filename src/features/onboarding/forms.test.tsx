import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import type { ReactElement } from 'react'
import { sharedConfig } from '@/shared/common-mobile/config/config'
import type { Env } from '@/shared/common-mobile/config/environments'
import { common } from '@/shared/common-mobile/feature'
import { onboardingForms } from './feature'
import { OnboardingAddress } from './OnboardingAddress'
import { OnboardingEmail } from './OnboardingEmail'
import { OnboardingName } from './OnboardingName'

withLocalServer()
const onSubmit = jest.fn()
beforeEach(() => onSubmit.mockClear())

async function show(form: ReactElement, env: Env) {
  const routes = { Landing: { load: screenOf(() => form), when: 'signedOut' } }
  const getConfig = () => ({ ...sharedConfig('fr', env), APP_NAME: 'test' })
  await renderApp(testApp([], { features: [common, onboardingForms, { routes }], getConfig }))
  await screen.findByText('Next')
}

test.each([
  [
    'name',
    <OnboardingName key="" initialValues={{ email: 'léa.ROY.2@a.b' }} {...{ onSubmit }} />,
    ['Léa', 'Roy'],
  ],
  [
    'half a name',
    <OnboardingName key="" initialValues={{ email: 'lea@a.b' }} {...{ onSubmit }} />,
    ['Lea', 'Martin'],
  ],
  [
    'address, which leaves a hidden province alone',
    <OnboardingAddress key="" initialValues={{}} {...{ onSubmit }} />,
    ['48 Harbour Street', 'Toronto', '', 'M5J 2R5'],
  ],
  [
    'e-mail address',
    <OnboardingEmail key="" memberType="employee" {...{ onSubmit }} />,
    [expect.stringMatching(/^\+\d{6}@staff/)],
  ],
])('staff can send the sample %s', async (_, form, sent) => {
  await show(form, 'stage')
  fireEvent.press(screen.getByText('FILL'))
  await act(async () => void fireEvent.press(screen.getByText('Next')))
  expect(onSubmit.mock.calls).toEqual([sent])
})

test('a member gets no filler, and reads of a blank name only after leaving it', async () => {
  await show(<OnboardingName initialValues={{ lastName: 'Roy' }} onSubmit={onSubmit} />, 'prod')
  expect(screen.queryByText('FILL')).toBeNull()
  const firstName = screen.getByPlaceholderText('Marie')
  fireEvent.changeText(firstName, ' ')
  expect(screen.queryByText('Your first name is invalid.')).toBeNull()
  fireEvent(firstName, 'blur')
  expect(screen.getByText('Your first name is invalid.')).toBeTruthy()
  fireEvent(screen.getByPlaceholderText('Martin'), 'submitEditing')
  expect(onSubmit).not.toHaveBeenCalled()
})

test.each([
  ['', 'M5H 1A1', 'Your province is invalid.'],
  ['Ontario', ' ', 'Your postal code is invalid.'],
])('with the province %j and the code %s the form says: %s', async (province, postalCode, message) => {
  const initialValues = { street: '1 King St', city: 'Toronto', province, postalCode }
  await show(<OnboardingAddress enableProvince {...{ initialValues, onSubmit }} />, 'prod')
  fireEvent.press(screen.getByText('Next'))
  expect(screen.getByRole('alert')).toHaveTextContent(message)
  expect(onSubmit).not.toHaveBeenCalled()
})
