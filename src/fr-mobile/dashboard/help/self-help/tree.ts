import { isHelpContentAllowedForAudience } from '../rules'
import { isHelpEntrySupportedByAppVersion } from './appVersion'
import type {
  ContentEntry,
  HelpEntryOptions,
  ItemEntry,
  SectionEntry,
  SelfHelpContent,
  SelfHelpItem,
  SelfHelpMap,
  SelfHelpSection,
  Visibility,
} from './records'

const visibilityOf = ({
  id,
  hidden = false,
  debug = false,
  minAppVersion = null,
  maxAppVersion = null,
}: Visibility) => ({
  id,
  hidden,
  debug,
  minAppVersion,
  maxAppVersion,
})

function mapContentfulEntryToHelpItem(entry: ItemEntry, { isMobile }: HelpEntryOptions): SelfHelpItem | null {
  if (!entry?.fields) return null
  const { title, emoji, mobileEmoji, body, mobileBody } = entry.fields
  return {
    ...visibilityOf(entry.fields),
    title,
    emoji: (isMobile && mobileEmoji) || emoji,
    body: (isMobile && mobileBody) || body,
  }
}

function mapContentfulEntryToHelpContent(
  entry: ContentEntry,
  options: HelpEntryOptions,
  map: SelfHelpMap,
): SelfHelpContent | null {
  if (!entry?.fields) return null
  const {
    title,
    subtitle,
    emoji,
    mobileEmoji,
    audience,
    deeplinkUrl = null,
    coverageTitles = null,
  } = entry.fields
  return {
    ...visibilityOf(entry.fields),
    title,
    subtitle,
    emoji: (options.isMobile && mobileEmoji) || emoji,
    audience,
    feedbackButtons: Boolean(entry.fields.feedbackButtons),
    contents: getHelpContentsFromContentfulEntries(entry.fields.contents, options, map),
    items: getHelpItemsFromContentfulEntries(entry.fields.items, options, map),
    deeplinkUrl,
    guarantees: coverageTitles,
  }
}

function mapContentfulEntryToHelpSection(
  entry: SectionEntry,
  options: HelpEntryOptions,
  map: SelfHelpMap,
): SelfHelpSection | null {
  if (!entry?.fields) return null
  const contents = getHelpContentsFromContentfulEntries(entry.fields.contents, options, map)
  return { ...visibilityOf(entry.fields), title: entry.fields.title, contents }
}

/** Registers the records that pass, and lists those that aren't hidden. Null for none: the parent then goes too. */
function visibleOf<Source, Mapped extends Visibility>(
  entries: Source[] | undefined,
  options: HelpEntryOptions,
  registered: Record<string, Mapped>,
  read: (entry: Source) => Mapped | null,
) {
  const visible: Mapped[] = []
  for (const entry of entries ?? []) {
    const record = read(entry)
    if (!record?.id || (record.debug && !options.showDebug)) continue
    if (!isHelpEntrySupportedByAppVersion(record, options)) continue
    registered[record.id] = record
    if (!record.hidden) visible.push(record)
  }
  return visible.length ? visible : null
}

function getHelpItemsFromContentfulEntries(
  entries: ItemEntry[] | undefined,
  options: HelpEntryOptions,
  map: SelfHelpMap,
) {
  return visibleOf(entries, options, (map.items ??= {}), (entry) =>
    mapContentfulEntryToHelpItem(entry, options),
  )
}

export function getHelpContentsFromContentfulEntries(
  entries: ContentEntry[] | undefined,
  options: HelpEntryOptions,
  map: SelfHelpMap = {},
) {
  return visibleOf(entries, options, (map.contents ??= {}), (entry) => {
    const content = mapContentfulEntryToHelpContent(entry, options, map)
    if (!content?.items && !content?.contents && !content?.deeplinkUrl) return null
    return isHelpContentAllowedForAudience(content, options) ? content : null
  })
}

/** Also fills `map`. The entries must be free of loops, as `getEntries` gives them. */
export function getHelpSectionsFromContentfulEntries(
  entries: SectionEntry[] | undefined,
  options: HelpEntryOptions,
  map: SelfHelpMap,
) {
  return visibleOf(entries, options, (map.sections ??= {}), (entry) => {
    const section = mapContentfulEntryToHelpSection(entry, options, map)
    return section?.contents ? section : null
  })
}
