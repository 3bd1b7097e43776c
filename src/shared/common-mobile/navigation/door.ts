import { rootNavigation } from './rootNavigation'

/** Lets `npm run look` open any route. Builds for members don't contain it. */
export function openDoor() {
  if (__DEV__) {
    const kivoDoor = {
      navigate: (name: string, params?: object) => rootNavigation.navigate(name, params),
      route: () => rootNavigation.getCurrentRoute()?.name,
    }
    Object.assign(globalThis, { kivoDoor })
  }
}
