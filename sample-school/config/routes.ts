/*
 * Serves the configuration of the school whose id is in the query. An unknown id is first looked
 * for among the build files, which may add it to the map, hence the second look before the 404.
 */
import { json, refuse } from "../kernel/reply";
import { type Call, forAll } from "../kernel/routes";
import { addBuiltSchool } from "./data";
import { toWireDocument } from "./wire";

function schoolConfig({ school, query, settings }: Call) {
  const id = Number(query.get("school_id"));
  if (!school.configurations.has(id)) addBuiltSchool(school.configurations, id);
  const document = school.configurations.get(id);
  return document
    ? json(toWireDocument(document, settings))
    : refuse(404, "There is no school with this code. Please check it and try again.");
}

export const configRoutes = [forAll("GET", "/config/school_config", schoolConfig)];
