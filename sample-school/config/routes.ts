import { json, refuse } from "../kernel/reply";
import { type Call, forAll } from "../kernel/routes";
import { toWireDocument } from "./wire";

function schoolConfig({ school, query, settings }: Call) {
  const document = school.configurations.get(Number(query.get("school_id")));
  return document
    ? json(toWireDocument(document, settings))
    : refuse(404, "There is no school with this code. Please check it and try again.");
}

export const configRoutes = [forAll("GET", "/config/school_config", schoolConfig)];
