import { createContext, use, useMemo, type ReactNode } from 'react'
import type { SourceAppId } from '@/api-sdk/clinic/enums'

/** What a new conversation with the clinic begins with. */
export interface ConversationOpening {
  /** The composer starts with it. */
  defaultMessage?: string
  specialty?: string
  topic?: string
  /** The clinic's topics between which the member chooses first. */
  triageItemKeys?: string[]
}

interface Exercise {
  contentId: string
  contentType: 'breathing' | 'meditation'
  spaceId: string
  spaceSlug: string
}

/** The ways from a space into the country's app. */
export interface SpacesActions {
  goToMedicalConversation(conversation: { id: string }): void
  startClinicConversation(opening: ConversationOpening): void
  goToInAppAction(exercise: Exercise): void
  goToTherapistList(): void
}

export interface SpacesPrerequisites {
  actions: SpacesActions
  isTherapyEnabled: boolean
  /** The app for which the clinic says who answers. */
  app: SourceAppId
  /** Offers the testers' tools. */
  isDebugMode: boolean
}

const SpacesContext = createContext<SpacesPrerequisites | null>(null)

interface Props {
  prerequisites: SpacesPrerequisites
  children: ReactNode
}

/** Its value changes only with one of its members, not with the record around them. */
export function SpacesContextProvider({ prerequisites, children }: Props) {
  const { actions, isTherapyEnabled, app, isDebugMode } = prerequisites
  const value = useMemo(
    () => ({ actions, isTherapyEnabled, app, isDebugMode }),
    [actions, isTherapyEnabled, app, isDebugMode],
  )
  return <SpacesContext value={value}>{children}</SpacesContext>
}

export function useSpacesContext() {
  const context = use(SpacesContext)
  if (!context) throw new Error('useSpacesContext must be used within a SpacesContextProvider')
  return context
}
