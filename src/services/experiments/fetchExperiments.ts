import { type Either, isLeft, isRight, left, pipe, right } from '@/services/codecs/either';
import { pathReporter } from '@/services/codecs/reporter';
import { t } from '@/services/codecs/t';
import { environment } from '@/services/configuration/configuration';
import type { ApiError } from '@/services/rest-api/ApiError';
import { get, withDecoder } from '@/services/rest-api/request';
import { getDefinitionsUrl } from './getDefinitionsUrl';
import type { ExperimentDefinition } from './pickGroup';

/** Accepts the one experiment that it is for, with the groups that the package knows. */
export type ExperimentDecoder = t.Decoder<unknown, ExperimentDefinition>;

export type FetchExperimentsError = ApiError | { error: Error; type: 'DevelopmentExperimentsDefinitionError' };

type Options = {
  /** One for each experiment of the package. The definitions of all others are dropped. */
  decoders: readonly ExperimentDecoder[];
  /** Takes the place of the file in development builds. */
  getDevelopmentDefinition: () => Promise<unknown>;
  logger: (failure: FetchExperimentsError) => void;
};

/** The definitions that one of the decoders accepts. */
const definitionsCodec = (decoders: readonly ExperimentDecoder[]) =>
  new t.Type<ExperimentDefinition[]>(
    'ExperimentsDefinition',
    (value): value is ExperimentDefinition[] => Array.isArray(value),
    (input, context) => {
      if (!Array.isArray(input)) return t.failure(input, context);
      const known = input.flatMap((definition) => {
        const accepted = decoders.map((decoder) => decoder.decode(definition)).find(isRight);
        return accepted ? [accepted.right] : [];
      });
      return t.success(known);
    },
    (definitions) => definitions,
  );

type Definitions = Either<FetchExperimentsError, ExperimentDefinition[]>;

/** Gives the operation that fetches the definitions, anew each time that it runs. */
export const fetchExperiments = ({ decoders, getDevelopmentDefinition, logger }: Options) => {
  const codec = definitionsCodec(decoders);

  const fetchFile = async (): Promise<Definitions> => {
    const response = await pipe(get, withDecoder(codec))(getDefinitionsUrl())();
    return isLeft(response) ? response : right(response.right.data);
  };

  const readDevelopmentDefinition = async (): Promise<Definitions> => {
    const definitions = codec.decode(await getDevelopmentDefinition());
    if (isRight(definitions)) return definitions;
    return left({ error: new Error(pathReporter(definitions.left)), type: 'DevelopmentExperimentsDefinitionError' });
  };

  return async (): Promise<Definitions> => {
    const definitions = await (environment.development ? readDevelopmentDefinition() : fetchFile());
    if (isLeft(definitions)) logger(definitions.left);
    return definitions;
  };
};
