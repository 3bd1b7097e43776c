import { Box, Card, HeadingNext, Screen } from '@/design-system'
import { StructuredText } from '@/shared/health-content/StructuredText'
import { getExerciseTitle, getTaskContent } from '../program/descriptions'
import { HealthProgramTaskInfographicSlides } from './HealthProgramTaskInfographicSlides'
import { TaskArticle } from './TaskArticle'
import type { ProgramTask } from './TaskPage'

/** The texts and the infographics of a day, which have no page of their own. */
export function TaskReading({ program, task }: ProgramTask) {
  return task.exercises.map((entry) => {
    const { exercise } = entry
    const content = getTaskContent({ ...task, exercises: [entry] })
    const plain = content && <StructuredText data={content} />
    // What the editors have written for the programme alone takes the article's place.
    const isWholeArticle = exercise.__typename === 'PreventionArticleRecord' && !exercise.contentInProgram
    const text = plain && isWholeArticle ? <TaskArticle id={exercise.id}>{plain}</TaskArticle> : plain
    const isInfographic = exercise.__typename === 'StandaloneInfographicRecord'
    if (!text && !isInfographic) return null
    return (
      <Box key={exercise.id} sx={{ gap: '$px16', marginTop: '$px24' }}>
        {text && (
          <Screen.Wrapper>
            {task.exercises.length > 1 && (
              <HeadingNext level="h2" size="sm" sx={{ marginBottom: '$px12' }}>
                {getExerciseTitle(exercise)}
              </HeadingNext>
            )}
            {/* A long text is read on white, also before a programme's night sky. */}
            {program.theme ? <Card>{text}</Card> : text}
          </Screen.Wrapper>
        )}
        {isInfographic && <HealthProgramTaskInfographicSlides program={program} exercise={exercise} />}
      </Box>
    )
  })
}
