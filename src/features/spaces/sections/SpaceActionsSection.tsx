import type { HealthSpace } from '@/api-sdk/content/spaces'
import { ButtonsSection } from '@/features/programs/cards/Section'
import { useSpacesContext } from '../SpacesContext'
import { useT } from '../typed'

/** The ways to a professional and to the member's cover. The country's app draws them, as far as they exist. */
export function SpaceActionsSection({ space }: { space: HealthSpace }) {
  const t = useT()
  const { actions } = useSpacesContext()
  const { id: spaceId, mapTerm, healthGuaranteeCode, coverageCategory } = space
  return (
    <ButtonsSection title={t('spaces:space.actions.title')}>
      {mapTerm ? actions.renderHealthProfessionalCTA({ mapTerm, spaceId }) : null}
      {mapTerm ? actions.renderMapCTA({ mapTerm, spaceId }) : null}
      {healthGuaranteeCode ? actions.renderGuaranteeCTA({ healthGuaranteeCode, spaceId }) : null}
      {coverageCategory ? actions.renderCoverageCTA({ coverageCategory, spaceId }) : null}
    </ButtonsSection>
  )
}
