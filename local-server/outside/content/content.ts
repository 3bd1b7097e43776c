import { articles, videoLessons } from './articles'
import { exerciseCategories, exercises } from './exercises'
import { gamification } from './gamification'
import type { Model } from './models'
import { videoExercises } from './programs/exercises'
import { programs } from './programs/programs'
import { healthSurveys } from './programs/surveys'
import { recommendations } from './recommendations'
import { spaces } from './spaces'
import { writeIn, type ContentLanguage } from './write'

export type { ContentLanguage }

/** All that the editors have written, by its kind. */
function write(languages: ContentLanguage[], page: URL) {
  const pen = writeIn(languages, page)
  const { breathing, meditations, videos } = exercises(pen)
  const recommended: Record<string, object> = recommendations(pen)
  return {
    standaloneBreathingExercise: breathing,
    standaloneMeditationExercise: meditations,
    standaloneVideo: videos,
    standaloneExerciseCategory: exerciseCategories(pen),
    preventionArticle: articles(pen),
    preventionArticleVideoLesson: videoLessons(pen),
    space: spaces(pen).map((space) => ({ ...space, ...recommended[space.slug] })),
    healthProgram: programs(pen),
    healthProgramExercise: videoExercises(pen),
    // Written for one member at a time, and nobody has one yet.
    customHealthProgram: [],
    healthSurvey: healthSurveys(pen),
    ...gamification(pen),
  } satisfies Record<Model, object[]>
}
export type Content = ReturnType<typeof write>

const written = new Map<string, Content>()

/**
 * What isn't written in a language has the words of the first fallback that has some, or is empty. The addresses of
 * pictures and sounds lead back to the page's own host.
 */
export function contentIn(language: ContentLanguage, page: URL, fallbacks: ContentLanguage[] = []) {
  const languages = [language, ...fallbacks]
  const key = `${languages.join()} ${page.origin}`
  const content = written.get(key) ?? write(languages, page)
  written.set(key, content)
  return content
}
