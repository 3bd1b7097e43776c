import { act, fireEvent, screen } from '@testing-library/react-native'
import { beFamilies } from '@local-server/be/families'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import BeApp from '@/be-mobile/BeApp'
import { linkInbox } from '@/platform/linkInbox'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

const server = withLocalServer()
const [KARIM, NOOR] = [2102, 2103]
const NOT_COVERED = /^Dental care is not covered/
const open = (name: string, params?: object) => act(() => rootNavigation.navigate(name, params))

// What each link opens stands in the table of links. Here two in quick succession would count as one.
test.each([
  [
    true,
    {
      dental: /^This cover includes/,
      dentalCare: /^Check-ups, scaling/,
      braces: /^Braces and the visits/,
      dentalProstheses: /^Crowns, bridges, implants and/,
    },
  ],
  [
    false,
    {
      dental: NOT_COVERED,
      dentalCare: NOT_COVERED,
      braces: NOT_COVERED,
      severeIllness: /part of this cover/,
    },
  ],
])(
  'with dental cover: %s, each page that a link names tells Karim how he is covered',
  async (dental, pages) => {
    Object.assign(server.world.state(beFamilies).byId(KARIM)!.healthCoverage, {
      dental,
      severeIllness: false,
    })
    server.signIn(KARIM)
    await renderApp(BeApp)
    await screen.findByRole('tab', { name: 'Profile' })
    for (const [coverageItemId, words] of Object.entries(pages)) {
      open('CoverageItemDetails', { coverageItemId })
      expect(await screen.findByText(words)).toBeOnTheScreen()
    }
  },
)

test('with a severe illness, the page of other care tells that more of it is paid', async () => {
  server.signIn(KARIM)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' })
  open('CoverageItemDetails', { coverageItemId: 'medicines' })
  await screen.findByText('80%')
  expect(await screen.findByText(/linked to a covered severe illness, we reimburse 100%/)).toBeOnTheScreen()
})

test('the page on a cover to come doesn’t promise the care of its waiting period', async () => {
  for (const name of ['later-cover', 'waiting-period'])
    await server.control(`/be/members/${KARIM}/switches/${name}`)
  server.signIn(KARIM)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' })
  open('CoverageNotStartedHelp')
  expect(await screen.findByText(/^A waiting period runs until/)).toBeOnTheScreen()
})

test('the hospital’s desk is shown a card’s number also for a stay that is covered in the waiting period', async () => {
  await server.control(`/be/members/${KARIM}/switches/waiting-period`)
  const stay = server.world.state(beFamilies).declarations.find(({ status }) => status === 'covered')!
  stay.hospitalInformed = true
  server.signIn(KARIM)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' })
  open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: stay.id })
  expect(await screen.findByText('412 087 366')).toBeOnTheScreen()
})

test('without any answer on the family, the travel assistance can still be called', async () => {
  server.fault({ path: '*/dependents*', status: 502 })
  server.signIn(KARIM)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' })
  open('TravelAssistanceScreen')
  expect(await screen.findByText('Call the assistance')).toBeOnTheScreen()
})

test.each([
  ['', undefined],
  [', also while the cover takes long to load', { path: '*/health_coverage', hold: 'bad line' }],
])('whoever is in need abroad finds the assistance on the cover’s first page%s', async (_, fault) => {
  if (fault) server.fault(fault)
  server.signIn(KARIM)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' })
  open('CoverageSearch')
  fireEvent.press(await screen.findByText('Travel assistance', {}, { timeout: 5000 }))
  expect(await screen.findByText('Call the assistance')).toBeOnTheScreen()
})

test('the link to the cover leaves an open item, and a relative’s row opens theirs', async () => {
  server.signIn(2101)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' })
  open('CoverageItemDetails', { coverageItemId: 'roomCosts' })
  await screen.findByText(/^The price of your room/)
  act(() => linkInbox.put({ uri: 'zadizizavedi://coverage', isFromApp: false }))
  expect(await screen.findByRole('tab', { name: 'Lotte', selected: true })).toBeOnTheScreen()

  open('CoverageSearch', { beneficiaryId: NOOR })
  expect(await screen.findByRole('tab', { name: 'Noor', selected: true })).toBeOnTheScreen()
})
