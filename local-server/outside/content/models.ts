/** What every exercise of a programme may have. */
const exercise =
  'title titleInProgram description excerpt duration durationInProgram equipment contentType:ContentType filterTags:[FilterTag] contentInProgram:Rich reminders:[HealthProgramReminder]'
const gradient = 'backgroundGradientColorTop:Color backgroundGradientColorBottom:Color'
const question = 'title subtitle supertitle category condition buttonLabel'
const event = 'progress titleOnProgressPath title message slug reminders:[HealthProgramReminder]'
const advice = 'title valueProps:[ValueProp] bottomSheetTitle bottomSheetDescription bottomSheetCta'

const exercises =
  'StandaloneVideo|PreventionArticle|StandaloneInfographic|StandaloneBreathingExercise|StandaloneMeditationExercise|StandaloneAiExercise|HealthProgramExercise|HealthProgramEducationExercise|HealthProgramWrittenExercise'
const contents =
  'StandaloneVideo|PreventionArticle|StandaloneBreathingExercise|StandaloneMeditationExercise|HealthProgramExercise'
const articleBlocks =
  'FoldablePreventionArticleAdvice|PreventionArticleVideoLessonList|PreventionArticleCta|FoldableStructuredText|StructuredTextImage'
const surveyItems =
  'HealthProgramSurveyChoiceQuestion|HealthProgramSurveySliderQuestion|HealthProgramSurveyFreeTextQuestion|HealthProgramSurveyBirthdateQuestion|HealthProgramSurveyBackPainLocationQuestion|HealthProgramTransitionScreen'

/**
 * The editors' kinds of records, each with its fields, from which the service derives all that can be asked of it.
 * A field without a type is a text, "Rich(Book)" one that may hold books, and "[Book]" a list of them. Each record has
 * an id besides. These kinds can be asked for by themselves.
 */
export const models = {
  standaloneVideo: `${exercise} content:Rich extraInfo coverPicture:File source:File subtitles:File`,
  standaloneBreathingExercise: `${exercise} content:Rich thumbnail:File slug iconName breathingSequence:[BreathingStep] ${gradient}`,
  standaloneMeditationExercise: `${exercise} content:Rich thumbnail:File slug iconName audio:File audioInProgram:File ${gradient}`,
  standaloneExerciseCategory:
    'title exercises:[StandaloneBreathingExercise|StandaloneMeditationExercise|PreventionArticle]',
  preventionArticle: `${exercise} content:Rich(${articleBlocks}) space:Space coverPicture:File author:Author trackingName clinicMedicalTopic coverageCategory`,
  preventionArticleVideoLesson: 'title video:File subtitles:File',
  space: `slug title description icon:File headerBackground:File mainColor:Color books:[Book] programs:[HealthProgram] contentLibrary:[${contents}] supportedFilterTags:[FilterTag] coverageCategory clinicCtaTitle clinicTriageItems:[TriageItem] disabled:Flag healthGuaranteeCode mapTerm memberQuestions:[MemberQuestion] medicalAdminSpecialties:[Choice] medicalConversationSpecialties:[Choice] defaultMedicalConversationSpecialty:[Choice] defaultMedicalConversationTopic:[Choice] medicalWarningMessage medicalWarningLink medicalWarningConversationSpecialty recommendedActions:[SpaceRecommendedActionClinic|SpaceRecommendedActionContent] genericPreventionAssessmentRecommendation:SpaceAdvice programPreventionAssessmentRecommendation:ProgramAdvice`,
  healthProgram: `fullTitle title slug spaceSlug icon:File theme:Theme enrollmentCardCover:File recommendationConditions:[RecommendationCondition] presentation:Presentation coaches:[Coach] bookingConfirmationMessages:[CoachMessage] programReadyMessages:[CoachMessage] promotionalCardTitle promotionalCardSubtitle startCardCoverPicture:File startCardTitle startCardSubtitle coachCardTitle coachCardSubtitle clinicMedicalAdminSpecialty clinicConversationSpecialty clinicConversationTopic clinicBookingSessionType surveyMedicalProfileSourceType conditionAliases:[ConditionAlias] startSurveyCta hasSurveyProgressBar:Flag shouldHideSummaryScreen:Flag allowBingeing:Flag iconCode iconName achievementCode surveySteps:[Step] surveyItems:[${surveyItems}] surveyDiagnosis:SurveyDiagnosis postSurveyVideos:[PostSurveyVideo] postSurveyFlow:PostSurveyFlow bookingFlow:BookingFlow tasks:[HealthProgramTask|HealthProgramTaskSegment] notifications:Notifications postExerciseFlow:PostExerciseFlow offBoardingFlow:OffBoardingFlow reasonToQuitGenericFeedbacks:[ReasonToQuit]`,
  customHealthProgram: 'title programSlug tasks:[HealthProgramTask]',
  healthProgramExercise: `${exercise} content:Rich thumbnail:File subtitle extraInfo countdownText video:File musicTrack:File musicTrackVolume:Number freezeDuration showCountdown:Flag showTime:Flag sections:[VideoSection] demo:Demo`,
  healthSurvey: `title slug medicalProfileSourceType calculation:Calculation maxElapsedDays:Number items:[${surveyItems}]`,
  gamificationAchievement: 'code name description image:File points:Number',
  gamificationAvatar: 'code name description bodyImage:File portraitImage:File points:Number',
  gamificationBadge: 'badgeType title description image:File imageNotReached:File',
  gamificationCharity:
    'code title charityName image:File logo:File goal:Number amount:Number charityDescription:Rich importantParagraph:Rich usageParagraph:Rich trustParagraph:Rich',
  gamificationVoucher: 'code name description value:Number color:Color usage',
  walkCollectiveChallenge:
    'code title milestoneNamePlural milestones:[Milestone] introImage:File introPunchline introDiscover',
}
export type Model = keyof typeof models

/** These only stand within others. */
export const blocks = {
  contentType: 'label icon',
  filterTag: 'slug label shortLabel category position:Number',
  healthProgramReminder: 'title message tags showsCoachPicture:Flag',
  breathingStep: 'repetitions:Number inhale:Number inhaleHold:Number exhale:Number exhaleHold:Number',
  author: 'name specialty avatar:File',

  foldablePreventionArticleAdvice: 'title content:Rich',
  preventionArticleVideoLessonList: 'lessons:[PreventionArticleVideoLesson]',
  preventionArticleCta: 'buttonTitle screenName healthProfessionalSpecialty',
  foldableStructuredText: 'title content:Rich',
  structuredTextImage: 'image:File',

  book: 'title author authorImage:File coverImage:File description purchaseUrl review:Review',
  review: 'author content',
  triageItem: 'key',
  memberQuestion: 'content',
  choice: 'value',
  spaceRecommendedActionClinic: 'title description image:File clinicPrefilledText ctaTitle',
  spaceRecommendedActionContent: `description content:${contents}`,
  valueProp: 'valuePropType title subtitle icon',
  spaceAdvice: `${advice} action:[AdvisedContent]`,
  advisedContent:
    'content:StandaloneVideo|PreventionArticle|StandaloneBreathingExercise|StandaloneMeditationExercise',
  programAdvice: `${advice} bottomSheetContentTitle bottomSheetContentDescription bottomSheetContentCoverPicture:File`,

  theme:
    'isDarkTheme:Flag backgroundColor:Color backgroundImage:File supportedInputs animations:[ThemeAnimation] breathingAnimation:ThemeAnimation meditationAnimation:ThemeAnimation',
  themeAnimation: 'animation:File artboardName stateMachineName fit alignment isForegroundLayer:Flag',
  recommendationCondition: 'level condition',
  presentation: 'title video:StandaloneVideo videoPreviewPicture:File testimonial:Testimonial',
  testimonial: 'content author',
  coach: 'picture:File firstName lastName gender medicalAdminId availability:Number',
  coachMessage: 'message',
  conditionAlias: 'name condition',
  step: 'title subtitle',
  notifications: 'startsOnDay:Number schedule:[Schedule] reminders:[HealthProgramReminder]',
  schedule: 'daysOfInactivity:Number usesRemindersFromActiveTask:Flag notificationTags',

  healthProgramTask:
    'title condition authorPrefix showFilterTags:Flag exercises:[TaskExercise] completion:[TaskCompletion] feedback:TaskFeedback reminders:[HealthProgramReminder]',
  healthProgramTaskSegment: 'title slug condition tasks:[HealthProgramTask]',
  taskExercise: `condition exercise:${exercises}`,
  taskCompletion:
    'instructions description startCta continueCta doneCta restartCta skipCta encouragementMessage',
  taskFeedback: 'question answers:[TaskFeedbackAnswer]',
  taskFeedbackAnswer: 'title',

  standaloneInfographic: `${exercise} content:Rich thumbnail:File slides:[File]`,
  standaloneAiExercise: `${exercise} content:Rich thumbnail:File extraInfo exerciseType:Number debugPrompt initialMessage`,
  healthProgramEducationExercise: `${exercise} content:Rich thumbnail:File educationalContent:Rich completeCta author:Author`,
  healthProgramWrittenExercise: `${exercise} content:Rich thumbnail:File numberSteps:Number questions:[WrittenQuestion]`,
  videoSection: 'title start:Number',
  demo: 'title video:File',
  writtenQuestion:
    'title subtitle emoji submitCta freeTextAnswerPlaceholder acknowledgementParagraph answers:[WrittenAnswer] preFilledFreeTextAnswers:[ReadyAnswer] followUpQuestion:WrittenQuestion',
  writtenAnswer: 'title followUpQuestion:WrittenQuestion',
  readyAnswer: 'title',

  healthProgramSurveyChoiceQuestion: `${question} allowsMultipleAnswers:Flag displayAsPills:Flag answers:[SurveyAnswer]`,
  healthProgramSurveySliderQuestion: `${question} variant maximumLabel minimumLabel healthTrait:HealthTrait choices:[SliderChoice]`,
  healthProgramSurveyFreeTextQuestion:
    'title subtitle supertitle category condition placeholder emptyFreeTextButtonLabel filledFreeTextButtonLabel healthTrait:HealthTrait prefilledAnswers:[ReadyAnswer]',
  healthProgramSurveyBirthdateQuestion: `${question} minAge:Number maxAge:Number ageInMonths:Flag healthTrait:HealthTrait`,
  healthProgramSurveyBackPainLocationQuestion: `${question} healthTrait:HealthTrait`,
  healthProgramTransitionScreen: 'condition emoji title message steps:[Step] quoteAuthor buttonLabel',
  surveyAnswer: 'emoji title subtitle healthTrait:HealthTrait condition meansNoAnswersApply:Flag',
  healthTrait: 'name value',
  sliderChoice: 'label value details:Step',
  calculation: 'title messages:Json animationDurationInSeconds:Number',

  surveyDiagnosis:
    'gradientTextImage:File gradientTextUpperCurvePath gradientTextLowerCurvePath levels:[DiagnosisLevel] buttonLabel',
  diagnosisLevel:
    'condition title description tagText tagColor tumbitPicture:File gradientTextPosition:Number cursorPosition:Number',
  postSurveyVideo: 'condition previewPicture:File video:File videoTitle videoSubtitle buttonTitle',
  postSurveyFlow:
    'title introStepMessage coachStepMessage coachStepMedicalAdminId rewardStepMessage day1StepMessage',
  bookingFlow:
    'title subtitle bookingCta maxDaysForEnrollmentBooking:Number maxDaysForPostExerciseBooking:Number',
  postExerciseFlow:
    'effectivenessQuestion talkToHpTeamName talkToHpTitle talkToHpSubtitle talkToHpPlaceholder reminderTimeTitle reminderTimeSubtitle enrollmentMessage bookedEnrollmentMessage events:[HealthProgramPostExerciseVideoEvent|HealthProgramPostExerciseCheckupEvent|HealthProgramPostExerciseRewardEvent|HealthProgramPostExerciseTeleconsultationEvent]',
  healthProgramPostExerciseVideoEvent: `${event} video:StandaloneVideo`,
  healthProgramPostExerciseCheckupEvent: `${event} questions:[CheckupQuestion]`,
  healthProgramPostExerciseRewardEvent: event,
  healthProgramPostExerciseTeleconsultationEvent: event,
  checkupQuestion:
    'title step:Number freeTextAnswerPlaceholder submitCta answers:[CheckupAnswer] isEffectivenessQuestion:Flag',
  checkupAnswer: 'title value',
  offBoardingFlow: 'slides:[OffBoardingSlide] effectivenessBeforeTitle effectivenessNowTitle rewardType',
  offBoardingSlide: 'title emoji contentType metrics funFacts:[FunFact]',
  funFact: 'emoji text condition',
  reasonToQuit: 'feedbackTitle feedbackId',

  milestone: 'code name image:File didYouKnow pointsRewardFollowingTheMilestone:Number',
}
