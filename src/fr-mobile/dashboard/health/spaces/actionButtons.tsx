/*
 * Supplies the buttons and shop products that the shared space page asks this app to render. Each
 * render function of the exported object returns a small component, which passes the space's data
 * to a button of the app. The four buttons report their presses through one tracking hook, with
 * the space as the screen.
 */
import type { SpacesActions } from '@/features/spaces/SpacesContext'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'
import { getLocalizedSpecialityLabel } from '../../care-finder/labels'
import { ShopProductsForSpace } from '../../shop/products/ShopProductsForSpace'
import { CoverageButton, GuaranteeButton } from '../care-buttons/CoverButtons'
import { MapButton, ProfessionalButton } from '../care-buttons/ProfessionalButtons'

/**
 * Picks the keys that begin with "render", so a new required one in SpacesActions fails the type
 * check until the object below has it.
 */
type Render = Extract<keyof SpacesActions, `render${string}`>
type PropsOf<Name extends Render> = Parameters<SpacesActions[Name]>[0]

/**
 * This is a hook, though it is called inside the JSX below: it must run on every render, so don't
 * put it behind a condition.
 */
function useTrackPress(screen: string, name: string, content: string) {
  const { trackEvent } = useTracking()
  return () => trackEvent({ name: 'button_clicked', properties: { name, content, screen } })
}

function SpaceProfessional({ mapTerm, spaceId }: PropsOf<'renderHealthProfessionalCTA'>) {
  const t = useT()
  return (
    <ProfessionalButton
      tag={mapTerm}
      subtitle={t('spaces:space.actions.professionalCTA.subtitle')}
      onPress={useTrackPress(spaceId, 'doctor_from_space', mapTerm)}
    />
  )
}

/**
 * The raw term goes to the button and to tracking, and only the title uses its translated label.
 */
function SpaceMap({ mapTerm, spaceId }: PropsOf<'renderMapCTA'>) {
  const t = useT()
  return (
    <MapButton
      tag={mapTerm}
      title={t('spaces:space.actions.mapCTA.title', {
        medicalSpecialty: getLocalizedSpecialityLabel(mapTerm, t),
      })}
      subtitle={t('spaces:space.actions.mapCTA.subtitle')}
      onPress={useTrackPress(spaceId, 'map_from_space', mapTerm)}
    />
  )
}

const SpaceGuarantee = ({ healthGuaranteeCode, spaceId }: PropsOf<'renderGuaranteeCTA'>) => (
  <GuaranteeButton
    shortCode={healthGuaranteeCode}
    texts="spaces:space.actions"
    onPress={useTrackPress(spaceId, 'guarantee_from_space', healthGuaranteeCode)}
  />
)

const SpaceCoverage = ({ coverageCategory, spaceId }: PropsOf<'renderCoverageCTA'>) => (
  <CoverageButton
    name={coverageCategory}
    texts="spaces:space.actions"
    onPress={useTrackPress(spaceId, 'coverage_from_space', coverageCategory)}
  />
)

/** What the app itself adds at the end of a space. Each shows once the member has what it leads to. */
export const actionButtons: Pick<SpacesActions, Render> = {
  // The functions return elements and don't call the components directly, so that the hooks run
  // inside a component of their own.
  renderHealthProfessionalCTA: (props) => <SpaceProfessional {...props} />,
  renderMapCTA: (props) => <SpaceMap {...props} />,
  renderGuaranteeCTA: (props) => <SpaceGuarantee {...props} />,
  renderCoverageCTA: (props) => <SpaceCoverage {...props} />,
  // This one receives the slug itself, not an object of props.
  renderShopProducts: (spaceSlug) => <ShopProductsForSpace spaceSlug={spaceSlug} />,
}
