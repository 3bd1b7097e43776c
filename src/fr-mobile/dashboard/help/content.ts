import type { Entry } from '@/platform/contentService'

/** A tag opens the entry when its value is 1. Without any, everybody sees it. */
export type Audience = Record<string, unknown>

export interface AssetFile {
  url?: string
  contentType?: string
  details?: { image?: { width?: number; height?: number } }
}

export type Asset = Entry<{ title?: string; description?: string; file?: AssetFile }>

interface Listed {
  slug: string
  title: string
  /** Chosen by the editors: it may not be one of ours. */
  icon?: string
  /** What analytics and support know it by. */
  tag?: string
  audience?: Audience
}

export interface HelpArticle extends Listed {
  subtitle?: string
  /** A rich-text document, unchecked: `RichText` draws what it can of it. */
  body?: unknown
  alertWithQuestionPlimsy?: string
  relatedArticles?: Entry<HelpArticle>[]
}

export interface HelpSection extends Listed {
  emoji?: string
  childSections?: Entry<HelpSection>[]
  articles?: Entry<HelpArticle>[]
  attachments?: Entry<Pick<Listed, 'slug' | 'title' | 'audience'> & { image?: Asset; video?: Asset }>[]
}

/** One row of a help list. */
export interface HelpContentElement extends Pick<Listed, 'title' | 'slug' | 'icon'> {
  isArticle: boolean
}

export const LinkType = {
  SignUp: 'Sign up',
  RecoverEmail: 'Recover email',
  ResetPassword: 'Reset password',
} as const
export type LinkType = (typeof LinkType)[keyof typeof LinkType]
