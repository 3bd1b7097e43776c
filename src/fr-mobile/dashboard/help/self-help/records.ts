import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import type { Entry } from '@/platform/contentService'
import type { Audience } from '../content'
import type { VersionBounds } from './appVersion'

export interface Visibility extends VersionBounds {
  id: string
  /** Left out of the lists, but it can be opened by its id. */
  hidden?: boolean | null
  debug?: boolean | null
}

export interface SelfHelpItem extends Visibility {
  title: string
  emoji?: string
  /** Markdown. */
  body?: string
}

export interface SelfHelpContent extends Visibility {
  title: string
  subtitle?: string
  emoji?: string
  audience?: Audience
  feedbackButtons: boolean
  contents: SelfHelpContent[] | null
  items: SelfHelpItem[] | null
  deeplinkUrl: string | null
  /** The titles of the guarantees that it is about. */
  guarantees: string[] | null
}

export interface SelfHelpSection extends Visibility {
  title: string
  contents: SelfHelpContent[] | null
}

/** Every record by its id, at any depth, hidden ones too. */
export interface SelfHelpMap {
  sections?: Record<string, SelfHelpSection>
  contents?: Record<string, SelfHelpContent>
  items?: Record<string, SelfHelpItem>
}

export interface HelpEntryOptions {
  userAudienceTags?: AudienceTags
  showDebug?: boolean
  isMobile?: boolean
  appVersion?: string
}

export type ItemEntry = Entry<SelfHelpItem & { mobileEmoji?: string; mobileBody?: string }>

export type ContentEntry = Entry<
  Visibility &
    Pick<SelfHelpContent, 'title' | 'subtitle' | 'emoji' | 'audience'> & {
      mobileEmoji?: string
      feedbackButtons?: boolean
      contents?: ContentEntry[]
      items?: ItemEntry[]
      deeplinkUrl?: string
      coverageTitles?: string[]
    }
>

export type SectionEntry = Entry<Visibility & { title: string; contents?: ContentEntry[] }>
