import { Platform } from 'react-native'
import type { RichNode } from '@/shared/common-mobile/rich-text/tree'
import { linkTarget } from './linkTarget'
import { templateText } from './templateText'

const show = (nodes: RichNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === 'string') return node
      if (node.type === 'emoji') return `[emoji ${node.name}]`
      if (node.type === 'list') return `[list ${node.items.map(show).join('|')}]`
      return 'children' in node ? `[${'url' in node ? node.url : node.type} ${show(node.children)}]` : ''
    })
    .join('')

test.each([
  ['a\r\nb<br/>c<br>&NBSP;&nbthinsp;', 'ab\nc<br>\u00a0 '],
  ['ul{one; **two**;three}ul{}', '[list one|[strong two];three][list ]'],
  ['p{ul{a; b}}', 'p{[list a|b]}'],
  ['ul{p{a}; b}', '[list p{a]; b}'],
  ['help{x}', 'hel[paragraph x]'],
  ['***a*** **b** *c* **d *e* f**', '[highlight a] [strong b] *c* **d *e* f**'],
  ['12:30:45, Note : x', '12[emoji :30:]45, Note : x'],
  ['p{modalLink(brssHelp, la&nbsp;base, b)}', '[paragraph [help-page:brssHelp la\u00a0base]]'],
  ['modalLink(brssHelp, **base**)', 'modalLink(brssHelp, [strong base])'],
  ['**externalLink(https://a.fr, a)**', '[strong [https://a.fr a]]'],
  ['externalLink(https://a.fr)modalLink(brssHelp)', '[https://a.fr https://a.fr][help-page:brssHelp ]'],
  ['ul{a; b modalLink(x, y **z', 'ul{a; b modalLink(x, y **z'],
  ['', ''],
])('%j reads %j', (text, read) => {
  expect(show(templateText(text))).toBe(read)
})

test('Android drops emojis, names included', () => {
  const android = jest.replaceProperty(Platform, 'OS', 'android')
  expect(show(templateText('a:pill:b'))).toBe('ab')
  android.restore()
})

test.each([
  ['https://kivo.example/map?tag=a#b#c', { name: 'KivoMap', params: { tag: 'a#b' } }],
  ['https://kivo.example/map?tag=a', { name: 'KivoMap', params: {} }],
  ['https://kivo.example/#help/a_devis', { name: 'HelpArticleV2', params: { slug: 'devis' } }],
  ['https://other.example/map#help/a_', undefined],
])('%s stands for %j', (address, target) => {
  expect(linkTarget(address, 'https://www.kivo.example')).toEqual(target)
})
