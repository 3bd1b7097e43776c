/*
 * Checks that unmounting the whole app empties the shared filters. They can be read outside the
 * app because they live in a module, not in a component.
 */
import { act, renderHook } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import EsApp from '../../../EsApp'
import { NO_FILTERS, setFilters, useDoctorSearchFilters } from './useDoctorSearchFilters'

withLocalServer()

test('what a visitor searched for is gone once they have been to another country', async () => {
  const app = await renderApp(EsApp)
  act(() => setFilters({ topRated: true }))
  app.unmount()
  expect(renderHook(useDoctorSearchFilters).result.current).toEqual(NO_FILTERS)
})
