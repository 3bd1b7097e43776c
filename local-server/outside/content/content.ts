import { articles } from './articles'
import { exerciseCategories, exercises } from './exercises'
import { spaces } from './spaces'
import { writeIn, type ContentLanguage } from './write'

export type { ContentLanguage }

/** All that the editors have written, by the field that a query asks for. */
function write(language: ContentLanguage, page: URL) {
  const pen = writeIn(language, page)
  const { breathing, meditations, videos } = exercises(pen)
  const allSpaces = spaces(pen)
  return {
    standaloneBreathingExercise: breathing,
    standaloneMeditationExercise: meditations,
    standaloneVideo: videos,
    allStandaloneExerciseCategories: exerciseCategories(pen),
    preventionArticle: articles(pen),
    space: allSpaces,
    allSpaces,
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
