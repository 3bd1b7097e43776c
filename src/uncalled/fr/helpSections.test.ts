/*
 * Loads the sections from the local server and writes them out as JSON, which throws when objects
 * refer back to themselves in a circle.
 */
import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useHelpSections } from './helpSections'

const server = withLocalServer()

test('sections that name each other can be saved', async () => {
  const { result } = renderApiHook(server, () => useHelpSections('fr'))
  await waitFor(() => expect(result.current.helpSections).toBeDefined())
  expect(() => JSON.stringify(result.current)).not.toThrow()
})
