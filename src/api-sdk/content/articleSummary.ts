// A prevention article as lists give it, and what may stand in an article's text.
import {
  either,
  filledList,
  kind,
  list,
  maybe,
  nullable,
  optional,
  record,
  text,
  type ValueOf,
} from './fields'
import { structuredText } from './structuredText'
import { contentImage, contentVideo, filterTag, subtitleFile, subtitleLocale } from './values'

export const videoLesson = kind('PreventionArticleVideoLessonRecord', {
  id: text,
  title: text,
  video: contentVideo,
  subtitles: nullable(subtitleFile),
  _allSubtitlesLocales: list(subtitleLocale),
})
export type PreventionArticleVideoLessonRecord = ValueOf<typeof videoLesson>

export const articleBlock = either(
  kind('FoldablePreventionArticleAdviceRecord', { id: text, title: text, content: structuredText }),
  kind('PreventionArticleVideoLessonListRecord', { id: text, lessons: filledList(videoLesson) }),
  kind('PreventionArticleCtaRecord', {
    id: text,
    buttonTitle: maybe(text),
    screenName: text,
    healthProfessionalSpecialty: maybe(text),
  }),
  kind('FoldableStructuredTextRecord', { id: text, title: text, content: structuredText }),
  kind('StructuredTextImageRecord', { id: text, image: contentImage }),
)
export type ArticleBlock = ValueOf<typeof articleBlock>

export const spaceRef = record({ id: text, slug: text })

export const articleSummary = kind('PreventionArticleRecord', {
  id: text,
  title: text,
  duration: optional(text),
  space: nullable(spaceRef),
  content: record({ blocks: list(articleBlock) }),
  filterTags: list(filterTag),
  coverPicture: contentImage,
})
export type PreventionArticleSummary = ValueOf<typeof articleSummary>
