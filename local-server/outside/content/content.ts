import { articles, videoLessons } from './articles'
import { exerciseCategories, exercises } from './exercises'
import { gamification } from './gamification'
import { videoExercises } from './programs/exercises'
import { programs } from './programs/programs'
import { healthSurveys } from './programs/surveys'
import { recommendations } from './recommendations'
import { spaces } from './spaces'
import { writeIn, type ContentLanguage } from './write'

export type { ContentLanguage }

/** All that the editors have written, by the field that a query asks for. */
function write(language: ContentLanguage, page: URL) {
  const pen = writeIn(language, page)
  const { breathing, meditations, videos } = exercises(pen)
  const recommended: Record<string, object> = recommendations(pen)
  const allSpaces = spaces(pen).map((space) => ({ ...space, ...recommended[space.slug] }))
  const allPrograms = programs(pen)
  return {
    standaloneBreathingExercise: breathing,
    standaloneMeditationExercise: meditations,
    standaloneVideo: videos,
    allStandaloneExerciseCategories: exerciseCategories(pen),
    preventionArticle: articles(pen),
    preventionArticleVideoLesson: videoLessons(pen),
    space: allSpaces,
    allSpaces,
    healthProgram: allPrograms,
    allHealthPrograms: allPrograms,
    allHealthProgramExercises: videoExercises(pen),
    healthProgramExercise: videoExercises(pen),
    // Written for one member at a time, and nobody has one yet.
    customHealthProgram: [],
    allCustomHealthPrograms: [],
    healthSurvey: healthSurveys(pen),
    ...gamification(pen),
  }
}
export type Content = ReturnType<typeof write>

const written = new Map<string, Content>()

/** The addresses of pictures and sounds lead back to the page's own host. */
export function contentIn(language: ContentLanguage, page: URL) {
  const key = `${language} ${page.origin}`
  const content = written.get(key) ?? write(language, page)
  written.set(key, content)
  return content
}
