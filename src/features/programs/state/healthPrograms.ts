import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { replaceEqualDeep } from '@tanstack/react-query'
import { useCallback } from 'react'
import { useSelector, useStore } from 'react-redux'
import { authHelpers, useCurrentUserId } from '@/api-sdk/core'
import { orElse, orFalse } from '@/api-sdk/core/shape'
import { createDate } from '@/foundation/dates'
import { storeResetAction } from '@/shared/common-mobile/store/createStore'
import type { HealthProgramState, HealthProgramTaskState } from './HealthProgramState'

/** One member's, by the programme's slug. */
export type HealthPrograms = Record<string, HealthProgramState>

/** They outlast a sign-out, so each member's lie under their own id: nobody finds or sends another's. */
export type HealthProgramsByMember = Record<string, HealthPrograms>

/** An older app didn't note whose they are. They belong to the first member who is signed in after it. */
export const UNCLAIMED = 'unclaimed'

/** Staff who view an account aren't signed in themselves: what they see goes with their visit. */
const VISIT = 'visit'

const currentKey = () => String(authHelpers.currentUserID() ?? VISIT)

export const healthProgramsShape = {
  '*': {
    '*': {
      status: orElse('string', 'not-started'),
      currentDay: 'number',
      taskStates: { '*': { taskStatus: 'string' } },
      eventStates: { '*': 'string' },
      notificationUsageCounts: { '*': 'number' },
      'remindersFor?': 'string',
      areAllTasksUnlocked: orFalse,
      areFastReminderNotificationsEnabled: orFalse,
      hasDismissedRecommendation: orFalse,
      customTasks: orElse([{ day: 'number', exercisesIds: ['string'] }], []),
      'syncedDay?': 'number',
      'unansweredPushes?': ['string'],
    },
  },
} as const

/** What a member has done in a programme, before they have begun. */
export const nothingDone = {
  status: 'not-started',
  currentDay: 1,
  taskStates: {},
  eventStates: {},
  notificationUsageCounts: {},
} satisfies Partial<HealthProgramState>

export const defaultProgramState: HealthProgramState = {
  ...nothingDone,
  areAllTasksUnlocked: false,
  areFastReminderNotificationsEnabled: false,
  hasDismissedRecommendation: false,
  customTasks: [],
}

type State = HealthProgramState
type All = HealthProgramsByMember
type ForProgram<Fields> = Fields & { programSlug: string }
interface Stamp {
  member: string
  now: number
}
type Action<Fields> = PayloadAction<ForProgram<Fields>, string, Stamp>

/** A programme without a state begins with a new one. */
function edit(all: All, { payload, meta }: Action<unknown>, to: (state: State) => State): All {
  const programs = all[meta.member]
  const state = to(programs?.[payload.programSlug] ?? defaultProgramState)
  return { ...all, [meta.member]: { ...programs, [payload.programSlug]: state } }
}

const prepare = <Fields>(payload: ForProgram<Fields>) => ({
  payload,
  meta: { member: currentKey(), now: Date.now() },
})

/** With a slow clock, a change would otherwise count as older than the server's copy, which would undo it. */
const laterThan = (former: string | undefined, now: number) =>
  new Date(Math.max(now, former ? createDate(former).getTime() + 1 : 0)).toISOString()

/** A change that the server hasn't seen yet. */
const change = <Fields = {}>(to: (state: State, fields: Fields, now: string) => State) => ({
  prepare: prepare<Fields>,
  reducer: (all: All, action: Action<Fields>) =>
    edit(all, action, (state) => ({
      ...to(state, action.payload, new Date(action.meta.now).toISOString()),
      updatedAt: laterThan(state.updatedAt, action.meta.now),
    })),
})

/** Without given dates, they tell when its status changed. A task that waits to be started has none. */
function nextTaskState(
  { taskStatus, firstTaskActivityDate, lastTaskActivityDate }: HealthProgramTaskState,
  former: HealthProgramTaskState | undefined,
  now: string,
): HealthProgramTaskState {
  if (taskStatus === 'not-started') return { taskStatus, firstTaskActivityDate, lastTaskActivityDate }
  const lastChange = taskStatus === former?.taskStatus ? former.lastTaskActivityDate : now
  return {
    taskStatus,
    firstTaskActivityDate: firstTaskActivityDate ?? former?.firstTaskActivityDate ?? now,
    lastTaskActivityDate: lastTaskActivityDate ?? lastChange,
  }
}

const slice = createSlice({
  name: 'healthPrograms',
  initialState: {} as All,
  reducers: {
    updateTaskStatus: change<HealthProgramTaskState & { taskId: string }>((state, task, now) => ({
      ...state,
      taskStates: {
        ...state.taskStates,
        [task.taskId]: nextTaskState(task, state.taskStates[task.taskId], now),
      },
    })),
    updateCurrentDay: change<{ day: number }>((state, { day }) => ({ ...state, currentDay: day })),
    updateProgramStatus: change<Pick<State, 'status'>>((state, { status }) => ({ ...state, status })),
    /** No progress, so it doesn't make this phone's copy newer than one that was begun on another. */
    setHasDismissedRecommendation: {
      prepare: prepare<Pick<State, 'hasDismissedRecommendation'>>,
      reducer: (all: All, action: Action<Pick<State, 'hasDismissedRecommendation'>>) =>
        edit(all, action, (state) => ({
          ...state,
          hasDismissedRecommendation: action.payload.hasDismissedRecommendation,
        })),
    },
    setForcedSegmentSlug: change<{ segmentSlug?: string }>((state, { segmentSlug }) => ({
      ...state,
      forcedSegmentSlug: segmentSlug,
    })),
    setAreAllTasksUnlocked: change<{ unlocked: boolean }>((state, { unlocked }) => ({
      ...state,
      areAllTasksUnlocked: unlocked,
    })),
    setAreFastReminderNotificationsEnabled: change<{ enabled: boolean }>((state, { enabled }) => ({
      ...state,
      areFastReminderNotificationsEnabled: enabled,
    })),
    setPreferredNotificationTime: change<{ timeInMinutes: number; daysOfWeek: number[] }>(
      (state, { timeInMinutes, daysOfWeek }) => ({
        ...state,
        preferredNotificationTimeInMinutes: timeInMinutes,
        preferredNotificationDaysOfWeek: daysOfWeek,
      }),
    ),
    setAssignedCoach: change<{ medicalAdminId: string }>((state, { medicalAdminId }) => ({
      ...state,
      assignedCoachMedicalAdminId: medicalAdminId,
    })),
    updateEventStatus: change<{ eventSlug: string; status: State['eventStates'][string] }>(
      (state, { eventSlug, status }) => ({
        ...state,
        eventStates: { ...state.eventStates, [eventSlug]: status },
      }),
    ),
    resetEvents: change<object>((state) => ({ ...state, eventStates: {} })),
    /** The status stays, so nobody has to enrol again. */
    resetProgress: change<object>((state) => ({ ...state, currentDay: 1, taskStates: {}, eventStates: {} })),
    /** The server may know the programme, also when its answer was lost: the return to the start is sent too. */
    reset: change<object>(({ syncedAt, syncedDay, updatedAt, unansweredPushes }) => ({
      ...defaultProgramState,
      syncedAt: syncedAt ?? updatedAt,
      syncedDay,
      unansweredPushes,
    })),

    /** Takes over what the server says. A field without a value is cleared, and one that is equal stays as it is. */
    sync: {
      prepare: prepare<{ updatedFields: Partial<State> }>,
      reducer: (all: All, action: Action<{ updatedFields: Partial<State> }>) =>
        // Each changed state starts the next synchronisation, so one without news must change nothing.
        replaceEqualDeep(
          all,
          edit(all, action, (state) => withoutEmpty({ ...state, ...action.payload.updatedFields })),
        ),
    },

    /** The signed-in member has had their data deleted. */
    forget: {
      prepare: () => ({ payload: currentKey() }),
      reducer: (all: All, { payload: member }: PayloadAction<string>) => void delete all[member],
    },

    /** The signed-in member takes what nobody owns. */
    claim: {
      prepare: () => ({ payload: currentKey() }),
      reducer(all: All, { payload: member }: PayloadAction<string>) {
        const { [UNCLAIMED]: unclaimed, ...owned } = all
        if (!unclaimed || member === VISIT) return all
        return { ...owned, [member]: { ...unclaimed, ...owned[member] } }
      },
    },
  },
  extraReducers: (builder) => builder.addCase(storeResetAction().type, (all) => void delete all[VISIT]),
})

const withoutEmpty = (state: State) =>
  Object.fromEntries(Object.entries(state).filter(([, value]) => value !== undefined)) as unknown as State

export const healthProgramReducer = slice.reducer
export const healthProgramActions = slice.actions

/** A state may also hold only what the server sets for the member, or that they have dismissed the programme's card. */
export const hasBegun = (state: State | undefined) =>
  state !== undefined && (state.status !== 'not-started' || state.syncedAt !== undefined)

/** The member has joined it and hasn't quit. */
export const isUnderWay = (state: State | undefined) => state !== undefined && state.status !== 'not-started'

/** The member has done something in it, so it doesn't begin anew. */
export const hasProgress = (state: State | undefined) =>
  state?.status === 'enrolled' && (state.currentDay > 1 || Object.keys(state.taskStates).length > 0)

/** The clinic is preparing it for the member, or waits for them to enrol. */
export const isPrepared = (status: string | undefined) =>
  status === 'program-ready' || status === 'program-in-preparation'

/** It waits for a member who has withdrawn their consent, and goes on from there. */
export const canBeResumed = (state: State | undefined) => hasProgress(state) || isPrepared(state?.status)

/** Whose reminders may be planned: the member has chosen a time for them. */
export const programsWithReminders = (programs: Partial<HealthPrograms>) =>
  Object.entries(programs).flatMap(([slug, state]) =>
    isUnderWay(state) && (state?.preferredNotificationTimeInMinutes ?? -1) >= 0 ? [slug] : [],
  )

/** Reminders are written for one day, in one language, and come by one clock. */
export const reminderSituation = (day: number, language: string) =>
  [day, language, new Date().getTimezoneOffset()].join(' ')

const isUnsent = (state: State | undefined) => hasBegun(state) && state?.updatedAt !== state?.syncedAt

/** Planned for something else than what is so now. The server comes first: the member may have quit on another phone. */
export const programsWithOldReminders = (programs: Partial<HealthPrograms>, language: string) =>
  Object.entries(programs).flatMap(([slug, state]) =>
    state?.remindersFor &&
    state.remindersFor !== reminderSituation(state.currentDay, language) &&
    !isUnsent(state)
      ? [slug]
      : [],
  )

export const programsWithUnsentProgress = (programs: Partial<HealthPrograms>) =>
  Object.entries(programs).flatMap(([slug, state]) => (isUnsent(state) ? [slug] : []))

export const hasUnsentProgress = (programs: Partial<HealthPrograms>) =>
  programsWithUnsentProgress(programs).length > 0

const nothing: HealthPrograms = {}

/** The signed-in member's. */
export const ownPrograms = (state: { healthPrograms: HealthProgramsByMember }) =>
  state.healthPrograms[currentKey()] ?? nothing

/** Selects among the signed-in member's states. */
export function useHealthProgramSelector<Selected>(
  selector: (state: { healthPrograms: Partial<HealthPrograms> }) => Selected,
) {
  useCurrentUserId() // draws anew when the member changes
  return useSelector((state: { healthPrograms: HealthProgramsByMember }) =>
    selector({ healthPrograms: ownPrograms(state) }),
  )
}

/** Gives the signed-in member's states of that moment, which may be newer than the last render's. */
export function useReadPrograms() {
  const store = useStore<{ healthPrograms: HealthProgramsByMember }>()
  return useCallback(() => ownPrograms(store.getState()), [store])
}
