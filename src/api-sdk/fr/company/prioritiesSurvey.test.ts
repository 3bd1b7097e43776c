import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { act, waitFor } from '@testing-library/react-native'
import * as survey from './prioritiesSurvey'

const server = withLocalServer()

test('an administrator tells what matters most to the company, and reads it again', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      options: survey.useGetCustomerPrioritiesSurveyOptionsQuery(),
      enabled: survey.useGetCustomerPrioritiesSurveyEnabledQuery({ accountId: 811 }),
      given: survey.useGetCustomerPrioritiesSurveyAnswerQuery(811),
      answer: survey.useAnswerSurveyMutation(),
    }),
    { as: 134 },
  )
  await waitFor(() => expect(result.current.enabled.data).toEqual({ enabled: true }))
  await waitFor(() => expect(result.current.options.data).toHaveLength(2))
  await waitFor(() => expect(result.current.given.data).toBeNull())
  await act(() => result.current.answer.mutateAsync({ accountId: 811, optionId: 2, otherText: null }))
  await waitFor(() => expect(result.current.given.data).toMatchObject({ optionId: 2 }))
})
