import { act, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { files } from '@/platform/files'
import { isNotSent } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { useAppSelector } from '../../../../store/hooks'
import { frStore } from '../../../../store/frStore'
import { useSendPrescription } from './useSendPrescription'

const server = withLocalServer()

test('the same photo serves as the paper on file, and one that failed is forgotten with its screen', async () => {
  let send: ReturnType<typeof useSendPrescription>
  let leaveOrReturn: () => void
  function Sender() {
    send = useSendPrescription()
    return null
  }
  function Screen() {
    const [isLeft, setIsLeft] = useState(false)
    leaveOrReturn = () => setIsLeft(!isLeft)
    const waiting = useAppSelector(({ fileUploads }) => fileUploads).filter(isNotSent)
    return (
      <>
        <Text>{`${waiting.length} unsent`}</Text>
        {!isLeft && <Sender />}
      </>
    )
  }
  server.signIn(140)
  const routes = { Dashboard: screenOf(Screen) }
  await renderApp(testApp([], { features: [...testApp().features.slice(0, 1), { routes }], store: frStore }))
  await screen.findByText('0 unsent')

  const photo = async (words: string) => [
    {
      fileUri: await files.write('cache', `${words}.pdf`, new TextEncoder().encode(`%PDF-1.7 ${words}`)),
      mimeType: 'application/pdf',
    },
  ]
  const first = await act(async () => send(await photo('mine')))
  expect(await act(async () => send(await photo('mine')))).toBe(first)

  server.fault({ path: '/insurance_documents', status: 503 })
  await act(async () => expect(send(await photo('other'))).rejects.toMatchObject({ status: 503 }))
  await screen.findByText('1 unsent')
  act(() => leaveOrReturn())
  await screen.findByText('0 unsent')

  act(() => leaveOrReturn())
  const late = photo('late').then(send!)
  act(() => leaveOrReturn())
  await act(async () => expect(late).rejects.toMatchObject({ status: 503 }))
  await screen.findByText('0 unsent')
})
