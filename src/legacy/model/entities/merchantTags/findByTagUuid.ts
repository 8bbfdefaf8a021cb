/*
 * Builds the finder that matches records by their tagUuid.
 */
import { findByProp } from '../../../constants/finders';

export const findByTagUuid = (tagUuid: unknown) => findByProp('tagUuid', tagUuid);
