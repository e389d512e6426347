import type {RootState} from '#/core/state';

export interface Experiment {
  key: string;
  value?: string;
}

const NO_EXPERIMENTS: Experiment[] = [];

/** The arms of the experiments that the back end has put the person in. */
export const getExperiments = ({bootstrap}: RootState): Experiment[] =>
  bootstrap.payload?.experiments ?? NO_EXPERIMENTS;

const armOf = (experiments: Experiment[], key: string) =>
  experiments.find(experiment => experiment.key === key)?.value;

/** The arm that a person is in: "control" when the experiment doesn't include them. */
export const experimentTreatment = (state: RootState, key: string): string =>
  armOf(getExperiments(state), key) || 'control';

/** Whether the arm's name contains a text. */
export const isExperimentOn = (
  experiments: Experiment[] | undefined,
  key: string,
  text: string,
): boolean => Boolean(experiments && armOf(experiments, key)?.includes(text));
