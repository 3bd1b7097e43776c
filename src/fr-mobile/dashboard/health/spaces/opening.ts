import { CommonActions, StackActions } from '@react-navigation/native'
import type { InAppContent, NavigationType } from '@/features/spaces/SpacesContext'
import type { Target } from '../../../links/memberLink'

/** A page that opens on top has an arrow back. One that takes the place of another has a cross. */
export function contentTarget({ contentId, contentType, navigationType, ...space }: InAppContent): Target {
  const showClose = navigationType === 'replace'
  const params = { ...space, showBack: !showClose, showClose }
  if (contentType === 'article')
    return { name: 'PreventionArticle', params: { ...params, articleId: contentId } }
  if (contentType === 'breathing')
    return { name: 'BreathingExercise', params: { ...params, breathingExerciseId: contentId } }
  return { name: 'MeditationExercise', params: { ...params, meditationExerciseId: contentId } }
}

/**
 * A page opens on top even if its route is open further down: an article may lead to a space with other articles,
 * and going back from those leads to the space.
 */
export const opening = (
  { name, params }: { name: string; params?: object },
  navigationType: NavigationType = 'navigate',
) =>
  navigationType === 'replace'
    ? StackActions.replace(name, params)
    : CommonActions.navigate(name, params, { pop: false })
