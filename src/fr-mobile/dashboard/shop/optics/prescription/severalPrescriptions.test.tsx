import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frDocuments } from '@local-server/fr/documents/documents'
import { frMembers, type Insured } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../../FrApp'
import { PrescriptionStep } from './PrescriptionStep'

jest.mock('@/platform/PdfView', () => ({ PdfView: () => null }))
jest.setTimeout(60_000)
const server = withLocalServer()

test('of two prescriptions that came on one day, none is chosen for her, and each can be looked at before', async () => {
  const camille = server.world.state(frMembers).byId(101) as Insured
  const paper = { bytes: new TextEncoder().encode('%PDF-1.7'), contentType: 'application/pdf' }
  const kind = { type: 'health', displayableType: 'prescription_glasses' } as const
  const [old] = [1, 2].map(() => server.world.state(frDocuments).add(camille, paper, kind).record)

  const onChoose = jest.fn()
  const Step = () => (
    <PrescriptionStep
      type="glasses"
      title="Your prescription"
      subtitle=""
      wearer={{ insuranceProfileId: 201 }}
      queries={[]}
      prescriptionId={undefined}
      onChoose={onChoose}
      onPreview={jest.fn()}
      footer={null}
    >
      {null}
    </PrescriptionStep>
  )
  server.signIn(101)
  const features = [...FrApp.features, { routes: { Step: screenOf(Step) } }]
  await renderApp({ ...FrApp, features } as never)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('Step'))

  const title = `no\\.\\s${old!.policyScopedId}\\b`
  fireEvent.press(await screen.findByText(new RegExp(title)))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('DocumentPreview'))
  act(() => rootNavigation.goBack())
  expect(onChoose).not.toHaveBeenCalled()
  fireEvent.press(screen.getByLabelText(new RegExp(`^Use this one.*${title}`)))
  expect(onChoose).toHaveBeenCalledWith(old!.id)
})
