/*
 * Shows one space, found by id or by slug, as a page of sections. `SpaceScreen` picks the query,
 * writes the loaded slug back into the route and hands the space to `SpacePage`, or shows a
 * pending page while there is none. `SpacePage` joins the space with its programme and lets
 * `sectionsOf` decide which sections appear and in what order. `Section` turns each entry into a
 * component and binds the callbacks that open other screens or the country's own pages.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useSpace, useSpaceWithSlug, type HealthSpace, type SpaceContentItem } from '@/api-sdk/content/spaces'
import { BaseText, Box, HStack, Screen, Text } from '@/design-system'
import { HealthProgramCoachingSection } from '@/features/programs/cards/HealthProgramCoachingSection'
import { HealthProgramStartedSection } from '@/features/programs/cards/HealthProgramStartedSection'
import { HealthProgramStartSection } from '@/features/programs/cards/HealthProgramStartSection'
import type { ProgramStep } from '@/features/programs/destinations'
import { Shield } from '@/features/programs/frame/Shield'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { CONTENT_TYPE_MAPPING } from './cards/contentTypes'
import { SpaceIcon } from './cards/SpaceIcon'
import { HeaderPicture } from './HeaderPicture'
import { AppointmentsSection } from './sections/AppointmentsSection'
import { BooksSection } from './sections/BooksSection'
import { ContentLibrarySection } from './sections/ContentLibrarySection'
import { ConversationsSection } from './sections/ConversationsSection'
import { MedicalWarningSection } from './sections/MedicalWarningSection'
import { MeetTeamSection } from './sections/MeetTeamSection'
import { MemberQuestionsSection } from './sections/MemberQuestionsSection'
import { RecommendedActionSection } from './sections/RecommendedActionSection'
import { sectionsOf, type SpaceSection } from './sections/sectionsOf'
import { SpaceActionsSection } from './sections/SpaceActionsSection'
import { useSpacesContext } from './SpacesContext'
import { useT, type SpacesNavigation, type SpacesScreen } from './typed'
import { useProgramOfSpace, type ProgramOfSpace } from './useProgramOfSpace'

/** The page itself. Each country's "SpaceScreen" draws it inside its own context. */
export default function SpaceScreen({ route: { params } }: Pick<SpacesScreen<'SpaceScreen'>, 'route'>) {
  const byId = useSpace({ spaceId: params.spaceId })
  // Both hooks run on each render, as React needs a fixed order of hooks, so `enabled` switches
  // the slug query off when the route has an id. The test is for the key: `{ spaceId: undefined }`
  // would still choose `byId`.
  const bySlug = useSpaceWithSlug({ slug: params.spaceSlug }, { enabled: !('spaceId' in params) })
  const query = 'spaceId' in params ? byId : bySlug

  const navigation = useNavigation<SpacesScreen<'SpaceScreen'>['navigation']>()
  const slug = query.data?.slug
  // A route opened by id may lack the slug or carry another one. Writing the loaded slug into the
  // params lets the check of `kept` below match later. Once both are equal the effect does
  // nothing, so `setParams` can't loop.
  useEffect(() => {
    if (slug && slug !== params.spaceSlug) navigation.setParams({ spaceSlug: slug })
  }, [slug, params.spaceSlug, navigation])

  // A programme leads back by the slug alone, which asks for the space anew. The page keeps what it shows.
  const [kept, setKept] = useState(query.data)
  // Setting state while rendering makes React render again at once. The comparison with `kept`
  // ends this; without it each render would set the state anew.
  if (query.data && query.data !== kept) setKept(query.data)
  // When the query has no data, the kept space stands in only if its slug is the one in the route.
  // With 'sleep' kept and 'sleep' asked for, the page stays; with 'back' asked for, the pending
  // page shows instead of the wrong space.
  const space = query.data ?? (kept?.slug === params.spaceSlug ? kept : undefined)

  if (space) return <SpacePage space={space} />
  // A link without an id or a slug asks for nothing that exists.
  return <PendingPage queries={query.isEnabled ? [query] : []} mayBeGone />
}

function SpacePage({ space }: { space: HealthSpace }) {
  const t = useT()
  const isInFront = useIsFocused()
  const { isEnabled } = useFeatureFlags()
  const programOfSpace = useProgramOfSpace(space)
  // `isComplete` and `hasFailed` steer the page below. Until complete, `PendingSection` stands at
  // the top, and the sections join it once something has failed, so an error doesn't hide the rest
  // of the space.
  const { program, isStarted, isUnknown, isComplete, hasFailed, queries } = programOfSpace
  const navigation = useNavigation<SpacesNavigation>()
  const canTest = useSpacesContext().isDebugMode && program && isStarted
  // While the programme isn't known, 'unknown' is passed rather than an absent programme, so that
  // `sectionsOf` can tell the two apart. The empty text below also appears for an empty list,
  // because `every` is true when there is nothing to test.
  const sections = sectionsOf(
    space,
    isUnknown ? 'unknown' : program,
    isEnabled('space_hide_secondary_recommended_action'),
  )
  const { title, description, icon } = space

  const renderTitle = () => (
    <HStack gap="$px8" sx={{ alignItems: 'center', justifyContent: 'center' }}>
      <SpaceIcon icon={icon} size={24} />
      <BaseText weight="medium" numberOfLines={1} maxFontSizeMultiplier={1.5} sx={{ flexShrink: 1 }}>
        {title}
      </BaseText>
    </HStack>
  )
  const bigIcon = (
    <Box sx={{ marginBottom: '$px8' }}>
      <SpaceIcon icon={icon} size={48} />
    </Box>
  )
  return (
    <Screen.Container backgroundColor="white">
      <HeaderPicture image={space.headerBackground} />
      <Screen.Nav
        leftItem={<Screen.BackButton />}
        rightItem={
          canTest && (
            <Screen.NavButton
              visual="Settings"
              onPress={() => navigation.navigate('HealthProgramDebugModal', { programSlug: program.slug })}
            />
          )
        }
        renderTitle={renderTitle}
      />
      <Screen.ScrollView>
        <Screen.Title centered header={bigIcon} title={title} subtitle={description} />
        {/* A programme that was just left uncovers this page: the second tap of a double tap must open nothing. */}
        <Shield step={Number(isInFront)}>
          <Screen.Wrapper>
            {!isComplete && <PendingSection queries={queries} />}
            {isComplete && sections.every(({ name }) => name === 'products') && (
              <Text color="grey700" textAlign="center">
                {t('spaces:space.empty')}
              </Text>
            )}
            {(isComplete || hasFailed) &&
              sections.map((section, index) => (
                <Section key={index} section={section} space={space} programOfSpace={programOfSpace} />
              ))}
          </Screen.Wrapper>
        </Shield>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

interface SectionProps {
  section: SpaceSection
  space: HealthSpace
  programOfSpace: ProgramOfSpace
}

function Section({ section, space, programOfSpace: { program, isStarted } }: SectionProps) {
  const navigation = useNavigation<SpacesNavigation>()
  const { actions } = useSpacesContext()
  const { id: spaceId, slug: spaceSlug } = space

  // Videos and programme exercises open in players among these screens; other types go to the
  // country's app, which receives the space's id as well. A new `__typename` needs an entry in
  // `CONTENT_TYPE_MAPPING`, or reading `.type` throws.
  function openContent({ __typename, id: contentId }: SpaceContentItem) {
    const contentType = CONTENT_TYPE_MAPPING[__typename].type
    if (contentType === 'video') navigation.navigate('SpaceVideoPlayer', { videoId: contentId, spaceSlug })
    else if (contentType === 'program-exercise')
      navigation.navigate('SpaceProgramExercisePlayer', { exerciseId: contentId, spaceSlug })
    else actions.goToInAppAction({ contentId, contentType, spaceId, spaceSlug })
  }

  switch (section.name) {
    case 'recommendedAction':
      return <RecommendedActionSection {...section} space={space} onOpen={openContent} />
    case 'program': {
      // Without a programme this section draws nothing. Past this line `program` exists, which the
      // props below rely on.
      if (!program) return null
      // A `ProgramStep` is spread into the arguments of `navigate`.
      const props = { program, onOpen: (step: ProgramStep) => navigation.navigate(...step) }
      if (!isStarted) return <HealthProgramStartSection {...props} />
      return (
        <>
          <HealthProgramStartedSection {...props} />
          {/* Without coaches, the space itself lists the conversations. */}
          {program.coaches.length > 0 && <HealthProgramCoachingSection {...props} />}
        </>
      )
    }
    case 'team':
      return (
        <MeetTeamSection
          space={space}
          onProfessionalPress={(medicalAdminId) =>
            navigation.navigate('MedicalAdminProfile', { medicalAdminId })
          }
        />
      )
    case 'conversations':
      return <ConversationsSection space={space} />
    case 'appointments':
      return <AppointmentsSection onOpen={(step) => navigation.navigate(...step)} />
    case 'memberQuestions':
      return <MemberQuestionsSection space={space} />
    case 'contentLibrary':
      return <ContentLibrarySection space={space} onOpen={openContent} />
    case 'books':
      return (
        <BooksSection
          space={space}
          onBookPress={(bookId) => navigation.navigate('SpaceBookScreen', { bookId, spaceSlug })}
        />
      )
    case 'medicalWarning':
      return <MedicalWarningSection space={space} />
    // The page can't see from the returned element whether the shop shows anything, so `SpacePage`
    // disregards this section when it decides on the empty text.
    case 'products':
      return actions.renderShopProducts(spaceSlug)
    case 'actions':
      return <SpaceActionsSection space={space} />
  }
}
