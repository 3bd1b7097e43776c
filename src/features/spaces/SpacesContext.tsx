import { useMemo, type ReactElement, type ReactNode } from 'react'
import type { SourceAppId } from '@/api-sdk/clinic/enums'
import { neededContext } from '@/foundation/neededContext'

/** What a new conversation with the clinic begins with. */
export interface ConversationOpening {
  /** The composer starts with it. */
  defaultMessage?: string
  specialty?: string
  topic?: string
  /** The clinic's topics between which the member chooses first. */
  triageItemKeys?: string[]
}

export type NavigationType = 'navigate' | 'replace'

export interface Navigable {
  /** "replace" puts the new page in the place of the one that shows. */
  navigationType?: NavigationType
}

/** What a country shows on pages of its own. */
export interface InAppContent extends Navigable {
  contentId: string
  contentType: 'article' | 'breathing' | 'meditation'
  spaceId: string
  spaceSlug: string
}

/** A button that may show nothing, such as one for a cover that the member lacks. */
type Render<Subject> = (subject: Subject & { spaceId: string }) => ReactElement

/** The ways from a space into the country's app. */
export interface SpacesActions {
  goToMedicalConversation(conversation: { id: string }): void
  startClinicConversation(opening: ConversationOpening): void
  goToInAppAction(content: InAppContent): void
  goToTherapistList(how?: Navigable): void
  /** `mapTerm` is a speciality, such as "Kinésithérapeute". */
  renderHealthProfessionalCTA: Render<{ mapTerm: string }>
  renderMapCTA: Render<{ mapTerm: string }>
  renderGuaranteeCTA: Render<{ healthGuaranteeCode: string }>
  renderCoverageCTA: Render<{ coverageCategory: string }>
  /** What the country's shop sells on the topic, if anything. */
  renderShopProducts(spaceSlug: string): ReactElement
}

export interface SpacesPrerequisites {
  actions: SpacesActions
  isTherapyEnabled: boolean
  /** The app for which the clinic says who answers. */
  app: SourceAppId
  /** Offers the testers' tools. */
  isDebugMode: boolean
}

const [SpacesContext, useSpacesContext] = neededContext<SpacesPrerequisites>(
  'useSpacesContext must be used within a SpacesContextProvider',
)
export { useSpacesContext }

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
