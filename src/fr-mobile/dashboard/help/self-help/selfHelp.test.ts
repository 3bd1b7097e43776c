import { withLocalServer } from '@test/server'
import { frConfig } from '../../../config'
import { isHelpEntrySupportedByAppVersion } from './appVersion'
import {
  getHelpContent,
  getHelpContentsByGuarantee,
  getHelpContentSiblings,
  shouldRefreshHelpContent,
  updateHelpCenterContent,
} from './selfHelp'

const server = withLocalServer()

test.each([
  [{ minAppVersion: '4.10.0', maxAppVersion: '4.10.0+7' }, '4.10.0', true],
  [{ minAppVersion: '4.11.0' }, '4.10.0', false],
  [{ maxAppVersion: '4.9.9' }, '4.10.0', false],
  [{ minAppVersion: '5.0' }, '4.10.0', true],
  [{ minAppVersion: '4.10.0' }, '4.10.0-rc.1', false],
  [{ minAppVersion: '4.10.0-rc.2' }, '4.10.0-rc.10', true],
  [{}, '4.10', false],
])('bounds %j on version %s: %s', (bounds, appVersion, expected) => {
  expect(isHelpEntrySupportedByAppVersion(bounds, { appVersion, isMobile: true })).toBe(expected)
})

const entry = (id: string, fields: object) => ({ sys: { type: 'Entry', id }, fields: { id, ...fields } })
const links = (ids: string) => ids.split(' ').map((id) => ({ sys: { type: 'Link', linkType: 'Entry', id } }))
const idsOf = (records?: { id: string }[] | null) => records?.map(({ id }) => id)

async function refresh() {
  const dispatch = jest.fn()
  const options = { isMobile: true, appVersion: '4.10.0' }
  const map = await updateHelpCenterContent({ config: frConfig, options, dispatch })
  return { map, stored: dispatch.mock.calls[0]?.[0].payload }
}

test('the tree loses what is hidden, restricted, empty or looping', async () => {
  const leaf = { items: links('item'), coverageTitles: ['Lunettes'] }
  const Entry = [
    entry('parent', { contents: links('parent first second hidden debug restricted emptied gone') }),
    entry('first', leaf),
    entry('second', { deeplinkUrl: 'kivomobile://coverage' }),
    entry('hidden', { ...leaf, hidden: true }),
    entry('debug', { ...leaf, debug: true }),
    entry('restricted', { ...leaf, audience: { ani: 1 } }),
    entry('emptied', { items: links('hiddenItem') }),
    entry('item', { body: 'web', mobileBody: 'phone' }),
    entry('hiddenItem', { hidden: true }),
  ]
  const items = [
    entry('section', { contents: links('parent') }),
    entry('empty', { contents: links('emptied') }),
  ]
  server.fault({ path: '/outside/contentful/spaces/blog/*', body: { items, includes: { Entry } } })
  const { map, stored } = await refresh()

  expect(idsOf(stored.selfHelpSections)).toEqual(['section'])
  expect(Object.keys(map?.contents ?? {})).toEqual(['first', 'second', 'hidden', 'parent'])
  expect(map?.items).toMatchObject({ item: { body: 'phone' }, hiddenItem: { hidden: true } })
  expect(idsOf(getHelpContent('parent', map)?.contents)).toEqual(['first', 'second'])
  expect(idsOf(getHelpContentSiblings('first', map))).toEqual(['second'])
  expect(getHelpContentSiblings('parent', map)).toBeNull()
  expect(idsOf(getHelpContentsByGuarantee('Lunettes', map))).toEqual(['first'])
  expect(shouldRefreshHelpContent(map, stored.selfHelpCacheExpiration)).toBe(false)
  expect(shouldRefreshHelpContent(map, null)).toBe(true)
})

test('a failed refresh leaves the store alone', async () => {
  server.offline = true
  expect(await refresh()).toEqual({ map: undefined, stored: undefined })
})
