/**
 * Each service for phones has a twin for browsers that must offer the same; a difference is an error here.
 * A service that isn't listed runs on both as it is.
 */
type Twin<Phone, Browser extends Phone> = [Phone, Browser];

export type Twins = [
  Twin<typeof import('./advertisingId'), typeof import('./advertisingId.web')>,
  Twin<typeof import('./backHandler'), typeof import('./backHandler.web')>,
  Twin<typeof import('./bikeLock'), typeof import('./bikeLock.web')>,
  Twin<typeof import('./bluetooth'), typeof import('./bluetooth.web')>,
  Twin<typeof import('./camera'), typeof import('./camera.web')>,
  Twin<typeof import('./campaign'), typeof import('./campaign.web')>,
  Twin<typeof import('./device'), typeof import('./device.web')>,
  Twin<typeof import('./files'), typeof import('./files.web')>,
  Twin<typeof import('./fonts'), typeof import('./fonts.web')>,
  Twin<typeof import('./links'), typeof import('./links.web')>,
  Twin<typeof import('./location'), typeof import('./location.web')>,
  Twin<typeof import('./map/index'), typeof import('./map/index.web')>,
  Twin<typeof import('./openers'), typeof import('./openers.web')>,
  Twin<typeof import('./permissions'), typeof import('./permissions.web')>,
  Twin<typeof import('./push'), typeof import('./push.web')>,
  Twin<typeof import('./reachability'), typeof import('./reachability.web')>,
  Twin<typeof import('./restart'), typeof import('./restart.web')>,
  Twin<typeof import('./sandboxAddress'), typeof import('./sandboxAddress.web')>,
  Twin<typeof import('./secureStorage'), typeof import('./secureStorage.web')>,
  Twin<typeof import('./storage'), typeof import('./storage.web')>,
  Twin<typeof import('./storeReview'), typeof import('./storeReview.web')>,
  Twin<typeof import('./systemAlert'), typeof import('./systemAlert.web')>,
];
