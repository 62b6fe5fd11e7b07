// The flag service's own package, fetched apart from the first load.
// eslint-disable-next-line no-restricted-imports
import { GrowthBook, type FeatureDefinitions } from '@growthbook/growthbook-react';

export type Definitions = FeatureDefinitions;

/**
 * Decides which flags are on for whom. Its package is heavy and loaded on its own, so this file
 * imports nothing else.
 */
export function createFlagEngine(
  attributes: Record<string, unknown>,
  onExperiment: (experiment: string, variation: number) => void,
) {
  return new GrowthBook({
    attributes,
    trackingCallback: (experiment, result) => onExperiment(experiment.key, result.variationId),
  });
}

export type FlagEngine = ReturnType<typeof createFlagEngine>;
